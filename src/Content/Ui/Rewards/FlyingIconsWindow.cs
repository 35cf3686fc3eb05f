using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Rewards.Flight;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The coins that burst from a reward and swing to the counter.</summary>
internal static class FlyingIconsWindow
{
    public static Template<MoveResourcePopupView> Create() => UiKit.Popup("MoveResourcePopup", root => new MoveResourcePopupView
    {
        SplashEffectRadius = new Vector2(35f, 95f),
        ParticlesCountCurve = Curve.Linear((0f, 0f), (5f, 5f), (100f, 10f), (1000f, 24f)),
        ParticlesAnimator = root.Object.Add(new ResourceParticleAnimationController
        {
            ParticlePool = root.Object.Add(new ProgressivePool { Prefab = CreateIcon(), Parent = root.Object }),
            Stage1Duration = new Vector2(0.22f, 0.4f),
            Stage2Duration = new Vector2(0.35f, 0.7f),
            Stage1Curves = [Curve.Smooth((0f, 0f), (0.35f, 0.8f), (1f, 1f))],
            Stage2Curves = [Curve.Linear((0f, 0f), (0.3f, 0.06f), (0.55f, 0.24f), (0.8f, 0.58f), (1f, 1f))],
            Stage2TargetCurves = [Curve.Smooth((0f, 0f), (0.6f, 1f), (1f, 0f)), Curve.Smooth((0f, 0f), (0.6f, -1f), (1f, 0f))],
            Stage2Scale = new Vector2(1.15f, 0.7f),
            Stage2TargetRange = new Vector2(10f, 90f),
            LandingSound = RewardSounds.Coin,
        }),
    });

    private static Template<ResourceParticle> CreateIcon() => UiKit.Template("Flying icon", root => new ResourceParticle
    {
        Icon = root.Pin(AnchorPoint.Center, 0f, 0f, 64f, 64f).Object.Add(new Image { IsHitTestable = false }),
    });
}
