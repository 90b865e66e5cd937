/*
 * Shows the address for a new booking, either as text or as an open field, and a fixed notice for
 * a meeting that is moved. The box keeps no state: the address and the editing flag belong to the
 * parent and change only through the two callbacks.
 */
import { settings } from "../../../common/settings";
import { Button } from "../../../kit/buttons/Button";
import { Field } from "../../../kit/fields/Field";
import { Icon } from "../../../kit/icons";

interface Props {
  /**
   * When this is empty, the open field has no button under it, and nothing in this box closes it
   * again.
   */
  accountEmail: string;
  email: string;
  isEditing: boolean;
  onChange: (email: string) => void;
  onEdit: (isEditing: boolean) => void;
}

/** Where the calendar invitation goes. */
export function InvitationBox({ accountEmail, email, isEditing, onChange, onEdit }: Props) {
  // Decides only the label of the button. Spaces around the typed address are ignored, so the
  // account's own address with a trailing space still reads "Done".
  const isOwn = email.trim() === accountEmail;
  // Serves both labels: "Done" also writes the account address back, which drops any stray spaces
  // before the field closes.
  const takeOwn = () => {
    onChange(accountEmail);
    onEdit(false);
  };
  return (
    <div className="zmv-invitation">
      <Icon.mail width="20" />
      {isEditing ? (
        <div>
          <strong>Where should the invitation go?</strong>
          <p>The calendar invitation and the reminder are sent to this address.</p>
          <Field
            label="Email address for the invitation"
            hideLabel
            type="email"
            autoComplete="email"
            placeholder="you@example.com"
            value={email}
            onChange={onChange}
          />
          {accountEmail && (
            <Button variant="link" onClick={takeOwn}>
              {isOwn ? "Done" : `Use ${accountEmail}`}
            </Button>
          )}
        </div>
      ) : (
        <div>
          <strong translate="no">{email}</strong>
          <p>Your invitation and reminder go here.</p>
          <Button variant="link" onClick={() => onEdit(true)}>
            Send it somewhere else
          </Button>
        </div>
      )}
    </div>
  );
}

/** A meeting that moves keeps its guests. */
export const MovedInvitation = () => (
  <div className="zmv-invitation">
    <Icon.mail width="20" />
    <div>
      <strong>Updated meeting invitation</strong>
      <p>{`${settings.bookingName} will send the new time to the attendee on the existing booking.`}</p>
    </div>
  </div>
);
