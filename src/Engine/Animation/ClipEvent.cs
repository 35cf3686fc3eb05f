namespace Skyline.Engine.Animation;

/// <summary>Something that a clip tells at one of its moments: a strike lands, a foot touches the ground, a sound begins.</summary>
public readonly record struct ClipEvent(float Time, string Name, object? Argument = null);
