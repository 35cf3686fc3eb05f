namespace Skyline.Engine.Animation;

/// <summary>A motion that plays while no action does and its condition holds.</summary>
public sealed record Stance(Motion Motion, Func<Animator, bool>? When = null, float Fade = 0.25f, BodyMask Mask = BodyMask.Whole);
