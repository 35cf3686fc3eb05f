using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Where the hero's head and back are in the picture, from its centre, so that the markers leave them free.</summary>
internal sealed class HeroOutline(Element markers) : Component
{
    /// <summary>Metres around the line from his hips to his head.</summary>
    private const float Breadth = 0.3f;

    /// <summary>Metres within which somebody fights with him.</summary>
    private const float FightReach = 20f;

    private IActiveEnemyProvider _enemies = null!;
    private IndicatorsPopupView? _popup;
    private SceneObject? _hero;
    private IUnit? _unit;
    private SceneObject? _head;
    private SceneObject? _hips;
    private Vector2 _top;
    private Vector2 _bottom;

    /// <summary>0 while he isn't seen.</summary>
    public float Radius { get; private set; }

    /// <summary>A battle also begins with opponents who are still far away.</summary>
    public bool IsFighting { get; private set; }

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    /// <summary>From 0 to 1, how much he hides a point.</summary>
    public float Cover(Vector2 point) => Radius == 0f ? 0f : Maths.InverseLerp(Radius * 1.5f, Radius, To(point).Length());

    /// <summary>From the line between his hips and his head to a point.</summary>
    public Vector2 To(Vector2 point)
    {
        var line = _top - _bottom;
        var share = Vector2.Dot(point - _bottom, line) / MathF.Max(line.LengthSquared(), 1f);
        return point - _bottom - line * Math.Clamp(share, 0f, 1f);
    }

    protected override void OnAfterCameras()
    {
        _popup ??= Object.GetInParents<IndicatorsPopupView>()!;
        FindHero(_popup.ViewModel.Indicators is [var marker, ..] ? marker.PlayerTransform.Value : null);
        IsFighting = _unit is { State.InBattle.Value: true } && IsSomebodyNear(_unit);
        Radius = 0f;
        var camera = Runtime.Cameras.Output;
        if (markers.Canvas is { Size: var screen } && _head is { IsAlive: true } && _hips is { IsAlive: true }
            && camera.WorldToViewport(_head.Position) is { Z: > 0f } top)
        {
            _top = ToScreen(top);
            _bottom = ToScreen(camera.WorldToViewport(_hips.Position));
            Radius = Vector2.Distance(_top, ToScreen(camera.WorldToViewport(_head.Position + camera.Right * Breadth)));
        }

        Vector2 ToScreen(Vector3 seen) => (seen.AsVector2() - new Vector2(0.5f)) * screen;
    }

    private bool IsSomebodyNear(IUnit hero)
    {
        foreach (var enemy in _enemies.AliveEnemies)
        {
            if (UnitUtils.DistanceBetweenCenters(hero, enemy) < FightReach)
            {
                return true;
            }
        }

        return false;
    }

    private void FindHero(SceneObject? hero)
    {
        if (_hero != hero)
        {
            (_hero, _unit) = (hero, hero?.Get<IUnit>());
            (_head, _hips) = (_unit?.Animator.GetBone(HumanBone.Head), _unit?.Animator.GetBone(HumanBone.Hips));
        }
    }
}
