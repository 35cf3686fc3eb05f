using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Messages;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>Shows a combat message beside its unit, where it hides no fighter, no health bar and no other message.</summary>
/// <param name="shown">All messages that show.</param>
internal sealed class MessagePlace(Label label, List<MessagePlace> shown) : Component
{
    /// <summary>Metres from a head up to the top of its health bar, and to that of the danger sign over it, or of an ally's marker.</summary>
    private const float BarTop = 0.6f;

    private const float SignTop = 1.35f;

    /// <summary>Between a fighter and the message.</summary>
    private const float Gap = 10f;

    /// <summary>How many metres farther away a free place may be than one that is taken.</summary>
    private const float Detour = 4f;

    /// <summary>As many metres farther away may a place be than one that is nearer to another fighter.</summary>
    private const float Doubt = 2f;

    /// <summary>Metres up from the head.</summary>
    private static readonly float[] Heights = [0.1f, 0.5f, -0.3f];

    private readonly List<Rect> _taken = [];
    private readonly List<Vector2> _heads = [];
    private IBotTargetsStorage _heroSide = null!;
    private IActiveEnemyProvider _enemies = null!;
    private Canvas? _canvas;
    private Element _element = null!;
    private CombatMessageView _message = null!;
    private bool _isPlaced;

    /// <summary>In canvas units from the screen's lower left corner.</summary>
    private Vector2 Start => Object.Position.AsVector2() / _canvas!.PixelsPerUnit;

    [Inject]
    public void Construct(IBotTargetsStorage heroSide, IActiveEnemyProvider enemies) => (_heroSide, _enemies) = (heroSide, enemies);

    protected override void OnCreated() => (_element, _message) = (Object.Require<Element>(), Object.Require<CombatMessageView>());

    protected override void OnEnabled() => _isPlaced = false;

    protected override void OnDisabled() => shown.Remove(this);

    protected override void OnAfterCameras()
    {
        if (_isPlaced)
        {
            return;
        }

        _canvas ??= Object.GetInParents<Canvas>()!;
        _element.Shift = FindFree() - Start;
        _isPlaced = true;
        shown.Add(this);
    }

    private static Rect WithSigns(FighterArea fighter, IUnit unit)
    {
        var aside = MathF.Max(fighter.Body.Width, HealthBarWindows.WidthOver(unit)) / 2f;
        var hasSign = unit.State.Threat > 0f || unit.Team == UnitType.Neutral;
        var top = (hasSign ? SignTop : BarTop) * fighter.Metre;
        return Rect.Between(new Vector2(fighter.Head.X - aside, fighter.Body.Y), fighter.Head + new Vector2(aside, top));
    }

    private Rect AreaAt(Vector2 middle)
    {
        var size = label.TextSize * Object.LocalScale.X;
        return Rect.Between(middle - size / 2f, middle + size / 2f);
    }

    private Vector2 FindFree()
    {
        _taken.Clear();
        _heads.Clear();
        foreach (var other in shown)
        {
            _taken.Add(other.AreaAt(other.Start + other._element.Shift));
        }

        // A message starts at its unit's head; within a metre there is no other, unless its own is out of the picture.
        var (own, ownArea, least) = (default(FighterArea?), default(Rect), 1f);
        foreach (var ally in _heroSide.Targets)
        {
            Add(ally);
        }

        // Also the beaten one to whom the last number belongs.
        foreach (var enemy in _enemies.AllEnemies)
        {
            Add(enemy);
        }

        return own is { } found ? FindNextTo(found, ownArea) : Start;

        void Add(IUnit unit)
        {
            if (FighterArea.Find(unit, _canvas!) is not { } fighter)
            {
                return;
            }

            var area = WithSigns(fighter, unit);
            _taken.Add(area);
            _heads.Add(fighter.Head);
            var distance = Vector3.DistanceSquared(unit.Animator.GetBone(HumanBone.Head)!.Position, _message.WorldPosition);
            if (distance < least)
            {
                (own, ownArea, least) = (fighter, area, distance);
            }
        }
    }

    private Vector2 FindNextTo(FighterArea own, Rect area)
    {
        var half = AreaAt(default).Size / 2f + new Vector2(Gap);
        var (best, least) = (new Vector2(own.Head.X, area.Top + half.Y), float.PositiveInfinity);
        Try(best);
        foreach (var height in Heights)
        {
            Try(new Vector2(area.X - half.X, own.Head.Y + height * own.Metre));
            Try(new Vector2(area.Right + half.X, own.Head.Y + height * own.Metre));
        }

        return best;

        void Try(Vector2 middle)
        {
            // Rather above him than beside him, where he staggers to.
            var way = Vector2.Abs(middle - own.Head) / own.Metre;
            var cost = way.X * 1.5f + way.Y + Detour * MeasureCover(AreaAt(middle)) + (IsNearest(own.Head, middle) ? 0f : Doubt);
            if (cost < least)
            {
                (best, least) = (middle, cost);
            }
        }
    }

    private bool IsNearest(Vector2 head, Vector2 middle)
    {
        var distance = Vector2.DistanceSquared(head, middle);
        foreach (var other in _heads)
        {
            if (Vector2.DistanceSquared(other, middle) < distance)
            {
                return false;
            }
        }

        return true;
    }

    private float MeasureCover(Rect area)
    {
        var covered = 0f;
        foreach (var taken in _taken)
        {
            var common = area.Intersect(taken).Size;
            covered += common.X * common.Y;
        }

        return covered / MathF.Max(area.Width * area.Height, 1f);
    }
}
