using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Clips;

/// <summary>Draws the path of a striking hand or foot around the time of its hit, so that each attack leaves a shape of its own.</summary>
internal sealed class StrikeArc(Trail trail) : Component
{
    private const float BeforeHit = 0.09f;
    private const float AfterHit = 0.07f;

    private double _hitAt = double.NegativeInfinity;

    public static AnimatorAction AddTo(AnimatorAction action, HumanBone bone, float hitTime) => action with
    {
        OnEnter = animator => On(animator, bone).Begin(hitTime / action.Speed),
        OnExit = animator => On(animator, bone)._hitAt = double.NegativeInfinity,
    };

    protected override void OnFrame() => trail.IsEmitting = Runtime.Clock.GameTime - _hitAt is > -BeforeHit and < AfterHit;

    private static StrikeArc On(Animator animator, HumanBone bone)
    {
        var limb = animator.GetBone(bone);
        return limb.Get<StrikeArc>() ?? limb.Add(new StrikeArc(limb.Add(new Trail
        {
            IsEmitting = false,
            Lifetime = 0.13f,
            Spacing = 0.04f,
            Width = 0.2f,
            WidthCurve = Curve.Linear((0f, 0.7f), (0.2f, 1f), (1f, 0f)),
            Colors = new Gradient((0f, Color.White), (0.3f, Color.Hex(0xFFC21E)), (1f, Color.Hex(0xFF5A1E, 0.6f))),
        })));
    }

    private void Begin(float untilHit) => _hitAt = Runtime.Clock.GameTime + untilHit;
}
