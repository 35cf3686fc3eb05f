using Skyline.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation;

/// <summary>Plays the held weapon's muzzle flash and sound on the clip's fire event.</summary>
public sealed class AnimatorWeaponEventsListener : Component
{
    private IWeaponsManager? _weapons;

    public void ShootEffects() => (_weapons ??= Object.GetInParents<IWeaponsManager>())?.CurrentWeapon?.ShootEffects();

    protected override void OnEnabled() => Object.Require<Animator>().EventRaised += Answer;

    protected override void OnDisabled() => Object.Require<Animator>().EventRaised -= Answer;

    private void Answer(ClipEvent e)
    {
        if (e.Name == nameof(ShootEffects))
        {
            ShootEffects();
        }
    }
}
