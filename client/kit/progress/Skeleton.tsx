import "./skeleton.css";

interface SkeletonProps {
  lines?: number;
}

/** Lines that stand for text on its way. A status beside them says so in words. */
export function Skeleton({ lines = 3 }: SkeletonProps) {
  return (
    <div className="skeleton" aria-hidden="true">
      {[...Array(lines).keys()].map((line) => (
        <i key={line} />
      ))}
    </div>
  );
}
