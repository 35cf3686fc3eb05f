namespace Skyline.Engine.Animation;

/// <summary>How long a trigger variant lasts and when its blow lands; without a blow that is its end.</summary>
public readonly record struct TriggerTiming(string Trigger, int Variant, float Length, float HitMoment)
{
    public float AfterHit => Length - HitMoment;
}
