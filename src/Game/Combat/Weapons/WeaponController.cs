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

    /// <summary>Raised when the weapon's rigid body collides.</summary>
    public event Action<SceneObject>? CollisionInvoked;

    /// <summary>Where flash and sound of a shot come from.</summary>
    public SceneObject? MuzzleFlash { get; init; }

    /// <summary>The preset it was equipped from.</summary>
    public WeaponPreset? Preset { get; private set; }

    public PhysicsBody RigidBody => field ??= Object.Require<PhysicsBody>();

    /// <summary>The solid box.</summary>
    public Collider BodyCollider => field ??= Object.Require<BoxCollider>();

    /// <summary>The trigger by which units detect a dropped weapon.</summary>
    public Collider DetectTrigger => field ??= Object.Require<SphereCollider>();

    /// <summary>Kinematic while equipped; otherwise a free rigid body that can be picked up.</summary>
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

    /// <summary>Plays the muzzle flash and the shot's sound.</summary>
    public void ShootEffects()
    {
        if (Preset is null || !MuzzleFlash.Exists())
        {
            return;
        }

        if (PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(Preset.MuzzleFlashName) is { } flash)
        {
            flash.Object.SetPositionAndRotation(MuzzleFlash.Position, MuzzleFlash.Rotation);
        }

        GlobalAudioPlayer.PlaySFXAtPosition(Preset.ShootSound, MuzzleFlash.Position);
    }

    protected override void OnContactBegan(Collider other) => CollisionInvoked?.Invoke(other.Object);
}
