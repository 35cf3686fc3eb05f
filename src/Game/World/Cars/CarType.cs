namespace Skyline.World.Cars;

/// <summary>Decides which road mask a car obeys, and which lane it prefers.</summary>
public enum CarType
{
    Base,
    Fast,
    Slow,
    Mission,
}
