using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Randomness;

namespace Skyline.Units.Props;

/// <summary>A prop that breaks when hit.</summary>
public sealed class BreakableObject : Component, IDamagable
{
    private static readonly Vector3 ItemVelocity = new(0f, 8f, 0f);

    public string HitSFX { get; init; } = "";

    /// <summary>The debris.</summary>
    public ITemplate? DestroyedGO { get; init; }

    public bool OrientToImpactDir { get; init; }

    public ITemplate? SpawnItem { get; init; }

    /// <summary>In percent.</summary>
    public float SpawnChance { get; init; } = 100f;

    public bool DestroyOnHit { get; init; }

    public void TakeHit(DamageObject damageObject)
    {
        GlobalAudioPlayer.PlaySFXAtPosition(HitSFX, Object.Position);
        if (DestroyedGO is not null)
        {
            LeaveDebris(DestroyedGO, damageObject.TemporaryData.Inflictor);
        }

        if (SpawnItem is not null && SpawnChance > RandomServiceProvider.GetDefault().Range(0, 100))
        {
            var item = Runtime.Scenes.Add(SpawnItem.Build());
            item.Position = Object.Position;
            item.Require<PhysicsBody>().Velocity = ItemVelocity;
        }

        if (DestroyOnHit)
        {
            Object.Destroy();
        }
    }

    protected override void OnStarted() => Object.Layer = Runtime.Physics.Layers[WorldLayers.DestroyableObject];

    private void LeaveDebris(ITemplate template, IUnit? inflictor)
    {
        var debris = Runtime.Scenes.Add(template.Build());
        debris.Position = Object.Position;
        if (OrientToImpactDir && inflictor is not null)
        {
            debris.Forward = inflictor.Body.Position.X >= Object.Position.X ? Maths.Forward : -Maths.Forward;
        }
    }
}
