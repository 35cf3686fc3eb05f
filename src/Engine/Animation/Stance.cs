namespace Skyline.Engine.Animation;

/// <summary>What a part of the body does while no action plays, as long as its condition holds.</summary>
public sealed record Stance(Motion Motion, Func<Animator, bool>? When = null, float Fade = 0.25f, BodyPart Part = BodyPart.Whole);
