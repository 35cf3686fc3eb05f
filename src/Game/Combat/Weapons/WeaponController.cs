using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Weapons;

/// <summary>A weapon, in a hand or on the ground.</summary>
public abstract class WeaponController : Component
{
    private bool _isEquipped;

    /// <summary>The weapon's body ran into something.</summary>
    public event Action<SceneObject>? CollisionInvoked;

    /// <summary>Where flash and sound of a shot come from.</summary>
    public SceneObject? MuzzleFlash { get; init; }

    /// <summary>What it was taken up as.</summary>
    public WeaponPreset? Preset { get; private set; }

    public PhysicsBody RigidBody => field ??= Object.Require<PhysicsBody>();

    /// <summary>The solid box.</summary>
    public Collider BodyCollider => field ??= Object.Require<BoxCollider>();

    /// <summary>The sphere by which units notice a lying weapon.</summary>
    public Collider DetectTrigger => field ??= Object.Require<SphereCollider>();

    /// <summary>In a hand the weapon is held; otherwise it is a free thing that can be found.</summary>
    public bool IsEquipped
    {
        get => _isEquipped;
        set
        {
            if (!value)
            {
                Object.SetParent(null);
            }

            _isEquipped = value;
            RigidBody.IsKinematic = value;
            RigidBody.UsesGravity = BodyCollider.IsEnabled = DetectTrigger.IsEnabled = !value;
        }
    }

    public abstract void Aim(Vector3 target);

    public abstract void StopAim();

    public virtual void SetPreset(WeaponPreset preset) => Preset = preset;

    /// <summary>Flash and sound of a shot.</summary>
    public void ShootEffects()
    {
        if (Preset is null || !MuzzleFlash.Exists())
        {
            return;
        }

        if (PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(Preset.MuzzleFlashName) is { } flash)
        {
            flash.Object.SetPlace(MuzzleFlash.Position, MuzzleFlash.Rotation);
        }

        GlobalAudioPlayer.PlaySFXAtPosition(Preset.ShootSound, MuzzleFlash.Position);
    }

    protected override void OnContactBegan(Collider other) => CollisionInvoked?.Invoke(other.Object);
}
