using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Audio;
using Skyline.Engine.Core.Numerics;
using Skyline.Units.Attributes;

namespace Skyline.Content.Combat;

/// <summary>Changes a newly made hit, and returns it.</summary>
public static class HitVariations
{
    /// <summary>Hits everybody within about so many metres of the attacker.</summary>
    public static DamageObject Around(this DamageObject hit, float radius) => hit.InBox(2f * radius, 2f * radius, ahead: 0f);

    /// <summary>Hits everybody in a box whose centre lies so many metres ahead.</summary>
    public static DamageObject InBox(this DamageObject hit, float width, float length, float ahead)
    {
        hit.Collider = hit.Collider with { Collider = new Vector3(width, 3f, length), ForwardOffset = ahead };
        return hit;
    }

    /// <summary>For hits that land far from the hero or in quick succession, where a hit stop would feel like a stutter.</summary>
    public static DamageObject WithoutHitStop(this DamageObject hit)
    {
        hit.Effects.SlowMotion = false;
        hit.Effects.ShakeCamera *= 0.4f;
        return hit;
    }

    /// <summary>The last blow of an ultimate: felt at once, then seen close up in slow motion.</summary>
    public static DamageObject AsClimax(this DamageObject hit)
    {
        hit.Effects.Sound = Sounds.FinalBlow;
        hit.Effects.ShakeCamera = 2.4f;

        // Slow only once the flash is gone, which would else hide both fighters for as long.
        hit.Effects.SlowMotionConfig = new()
        {
            Duration = 1f, ScaleCurve = Curve.Linear((0f, 1f), (0.1f, 1f), (0.14f, 0.1f), (0.6f, 0.16f), (1f, 1f)),
        };
        hit.Effects.Zoom = new() { Duration = 1.1f, Zoom = 1.8f, ZoomCurve = Curve.Smooth((0f, 0f), (0.1f, 1f), (0.6f, 1f), (1f, 0f)) };
        return hit;
    }

    public static DamageObject With(this DamageObject hit, DamageAttribute attribute)
    {
        hit.Data.Attributes.Add(attribute);
        return hit;
    }

    public static DamageObject With(this DamageObject hit, SoundDefinition sound)
    {
        hit.Effects.Sound = sound;
        return hit;
    }
}
