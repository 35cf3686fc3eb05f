/*
 * Sits on a child of the enemy's object and takes the unit from the parent. Highlighting makes the
 * skin visible when occluded and fires a signal for a marker, which HighlightOff withdraws under
 * the same name, that of the parent.
 */
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;
using Skyline.Ui.Hud;
using Skyline.Units;

namespace Skyline.World.HeroSense;

/// <summary>Lets hero sense find an enemy, which then shows through walls and gets a marker.</summary>
public sealed class HeroSenseEnemy : BaseHeroSenseObject
{
    public override string Id => Object.Name;

    public override HeroSenseObjectType ObjectType => HeroSenseObjectType.Enemy;

    /// <summary>
    /// Null without a skin or a Highlight on it; the marker is then shown alone.
    /// </summary>
    protected override Highlight? Effect => Unit.Animator.SkinTransform?.Get<Highlight>();

    private IUnit Unit => field ??= Object.Parent!.Require<IUnit>();

    public override void Init(string id)
    {
        // An enemy goes by its object's name.
    }

    public override void HighlightOn()
    {
        base.HighlightOn();
        var body = Object.Parent!;
        // The marker follows the head, or the body itself where the skeleton has no head bone.
        Signals.Fire(new ShowAlertSignal(body.Name, Unit.Animator.GetBone(HumanBone.Head) ?? body, Unit));
    }

    public override void HighlightOff()
    {
        // Guards the access to the parent and its effect, which must not be touched once this is
        // no longer alive.
        if (IsAlive)
        {
            base.HighlightOff();
            Signals.Fire(new HideAlertSignal(Object.Parent!.Name));
        }
    }

    protected override void SetHighlightSettings(Highlight effect, bool isOn)
    {
        effect.ShowsWhenOccluded = isOn;
        effect.OccludedColor = HighlightConfig.HighlightColor;
    }
}
