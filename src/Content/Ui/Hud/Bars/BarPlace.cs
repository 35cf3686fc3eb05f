using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Bars;

/// <summary>Moves a floating bar where it would lie on the hero, on a neighbour's bar, or under the player's own in its corner.</summary>
/// <param name="bars">All floating bars.</param>
internal sealed class BarPlace(Element face, Element bar, ElementGroup group, FloatingBars bars) : Component
{
    /// <summary>How fast it moves.</summary>
    private const float Haste = 12f;

    private const float OpacityOnSign = 0.25f;
    private const float SecondsToFade = 0.15f;

    /// <summary>Half of a danger sign's mark.</summary>
    private const float HalfSign = 20f;

    /// <summary>How far the attack icon and the shield stand out from the bar.</summary>
    private static readonly Vector2 Fringe = new(42f, 24.5f);

    private HealthBarView _view = null!;
    private Canvas? _canvas;
    private SceneObject? _player;
    private IUnit? _hero;
    private Vector2 _goal;

    public SceneObject? Head => _view.ViewModel.HeadBone.Value;

    public Vector2 Shift => face.Shift;

    /// <summary>The room that a bar needs, with its frame.</summary>
    private Vector2 Size => face.Size * face.Object.LocalScale.X + new Vector2(12f, 11f);

    private bool IsSeen => bar.Opacity > 0.1f;

    protected override void OnCreated() => _view = Object.GetInParents<HealthBarView>()!;

    protected override void OnEnabled()
    {
        bars.All.Add(this);
        face.Shift = Vector2.Zero;
    }

    protected override void OnDisabled() => bars.All.Remove(this);

    protected override void OnAfterCameras()
    {
        _canvas ??= Object.GetInParents<Canvas>()!;
        _goal = _view.Object.Position.AsVector2() / _canvas.PixelsPerUnit;
        var way = FindWayOffPlayerBar();
        _goal += way;
        var aside = FindWayOffHero();
        _goal.X += aside;
        way += new Vector2(aside, FindWayOffOthers());
        face.Shift = Vector2.Lerp(face.Shift, way, 1f - MathF.Exp(-Haste * Runtime.Clock.FrameTime));
        group.Opacity = Maths.MoveTowards(group.Opacity, IsOnSign() ? OpacityOnSign : 1f, Runtime.Clock.FrameTime / SecondsToFade);
    }

    private bool IsOnSign()
    {
        var (middle, reach) = (_goal - _canvas!.Size / 2f, Size / 2f + new Vector2(HalfSign));
        foreach (var sign in bars.Signs)
        {
            if (Vector2.Abs(sign - middle) is var away && away.X < reach.X && away.Y < reach.Y)
            {
                return true;
            }
        }

        return false;
    }

    private Vector2 FindWayOffPlayerBar()
    {
        var reach = (face.Size / 2f + Fringe) * face.Object.LocalScale.X;
        var covered = BattleScreenWindow.PlayerBarCorner + BarWidgets.PlayerBarSize + reach - _goal with { Y = _canvas!.Size.Y - _goal.Y };
        return covered.X <= 0f || covered.Y <= 0f ? Vector2.Zero
            : covered.X < covered.Y ? new Vector2(covered.X, 0f)
            : new Vector2(0f, -covered.Y);
    }

    private float FindWayOffHero()
    {
        if (_player != _view.PlayerTransform)
        {
            _player = _view.PlayerTransform;
            _hero = _player?.Get<IUnit>();
        }

        if (_hero is not { IsExist: true } || Head == _hero.Animator.GetBone(HumanBone.Head)
            || FighterArea.Find(_hero, _canvas!) is not { } area
            || _goal.Y < area.Body.Y || _goal.Y > area.Body.Top + Size.Y / 2f)
        {
            return 0f;
        }

        var away = _goal.X - area.Body.Center.X;
        var room = (area.Body.Width + Size.X) / 2f;
        if (MathF.Abs(away) >= room)
        {
            return 0f;
        }

        var (left, right) = (-room - away, room - away);
        return Cost(left) < Cost(right) ? left : right;
    }

    /// <summary>The shorter way, but rather the side on which it is already.</summary>
    private float Cost(float way) => MathF.Abs(way) + MathF.Abs(way - face.Shift.X) / 2f;

    /// <summary>Each of two neighbours goes half of the way, up or down, so that it stays over its own head.</summary>
    private float FindWayOffOthers()
    {
        var (way, isOlder) = (0f, true);
        foreach (var other in bars.All)
        {
            isOlder &= other != this;
            var away = _goal - other._goal;
            if (other != this && other.IsSeen && MathF.Abs(away.X) < Size.X && MathF.Abs(away.Y) < Size.Y)
            {
                var isAbove = away.Y == 0f ? isOlder : away.Y > 0f;
                way += (Size.Y - MathF.Abs(away.Y)) / (isAbove ? 2f : -2f);
            }
        }

        return way;
    }
}
