namespace Skyline.Engine.Animation;

/// <summary>Duration and hit time of a trigger variant; without a hit event both are equal.</summary>
public readonly record struct TriggerTiming(string Trigger, int Variant, float Length, float HitTime)
{
    public float AfterHit => Length - HitTime;
}
