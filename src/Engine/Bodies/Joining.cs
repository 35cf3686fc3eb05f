namespace Skyline.Engine.Bodies;

/// <summary>What a <see cref="Volume"/> does to those before it.</summary>
public enum Joining
{
    /// <summary>Grows onto them.</summary>
    Add,

    /// <summary>Takes its own room away.</summary>
    Cut,

    /// <summary>Leaves only what lies inside it.</summary>
    Keep,
}
