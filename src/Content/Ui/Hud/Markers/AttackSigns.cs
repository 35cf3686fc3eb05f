using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Where the danger signs are in the picture, from its centre, so that the markers at its edge make way for them.</summary>
internal sealed class AttackSigns(Element markers, FloatingBars bars) : Component
{
    /// <summary>Between the middles of a sign and of a marker with its arrow.</summary>
    private const float Gap = 150f;

    private readonly List<(Vector2 Spot, Vector3? Unseen)> _shown = [];
    private IActiveEnemyProvider _enemies = null!;

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    /// <summary>Whether a sign lies on a marker, or already points to where its enemy is.</summary>
    public bool StandFor(MarkerPin marker)
    {
        foreach (var (spot, unseen) in _shown)
        {
            if (Vector2.Distance(spot, marker.Spot) < Gap || (unseen is { } attacker && marker.PointsToEnemyAt(attacker)))
            {
                return true;
            }
        }

        return false;
    }

    protected override void OnAfterCameras()
    {
        _shown.Clear();
        bars.Signs.Clear();
        if (markers.Canvas is not { Size: var screen })
        {
            return;
        }

        var camera = Runtime.Cameras.Output;
        foreach (var enemy in _enemies.AliveEnemies)
        {
            if (enemy is { IsExist: true, IsActive: true, State.Threat: > 0f }
                && enemy.Animator.SkinTransform?.Get<DangerIndicator>() is { Icons: [{ Sprite: { IsVisible: true, IsEnabled: true, Tint.A: > 0f } sign }] }
                && camera.Shows(sign.Object.Position))
            {
                var seen = camera.WorldToViewport(sign.Object.Position);
                var head = enemy.Animator.GetBone(HumanBone.Head)?.Position ?? enemy.Body.Position;
                var spot = (seen.AsVector2() - new Vector2(0.5f)) * screen;
                _shown.Add((spot, camera.Shows(head) ? null : head));
                bars.Signs.Add(spot);
            }
        }
    }
}
