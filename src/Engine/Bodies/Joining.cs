namespace Skyline.Engine.Bodies;

/// <summary>How a <see cref="Volume"/> combines with those before it.</summary>
public enum Joining
{
    Add,

    Cut,

    Keep,
}
