namespace Skyline.Presentation.Effects;

/// <summary>Names an effect by the tag of its pool.</summary>
public sealed record EffectSelector(string Tag)
{
    public override string ToString() => Tag;
}
