using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>
/// Decides where everything stands that the HUD shows over the world. Once a frame, after the cameras, the signs take their places one after
/// the other: in the order of <see cref="SignRank"/>, and of one rank whichever has shown longest. Each takes the free spot nearest to where
/// it belongs, clear of the HUD's plates, of the hero and of all signs before it. Places are in canvas units from the screen's centre.
/// </summary>
public sealed class HudSpace(Canvas canvas, IPlayerProvider players, IBotTargetsStorage heroSide, IActiveEnemyProvider enemies)
    : IAfterCamerasTick
{
    /// <summary>Metres within which somebody in battle fights: one also begins with opponents who are still far away.</summary>
    private const float FightReach = 20f;

    /// <summary>Who is behind the camera counts as so many metres before it, which puts him far outside on his side.</summary>
    private const float LeastDepth = 0.5f;

    /// <summary>From somebody's middle to his elbows, in metres.</summary>
    private const float Breadth = 0.35f;

    /// <summary>From the bone of his head up to its top.</summary>
    private const float HeadTop = 0.25f;

    private const float HeroGap = 24f;

    /// <summary>Between a sign and the picture's edge.</summary>
    private const float Margin = 20f;

    /// <summary>Spots at which a sign looks for room.</summary>
    private const int MostTries = 60;

    private static readonly Vector2 Slack = new(0.1f);

    private readonly List<HudPlate> _plates = [];
    private readonly List<WorldSign> _signs = [];

    /// <summary>What covers the picture by now.</summary>
    private readonly List<Rect> _taken = [];

    /// <summary>Ways that are still to be tried, the nearest first.</summary>
    private readonly PriorityQueue<Vector2, float> _tries = new();

    private int _lastTurn;
    private Rect? _hero;
    private Vector3 _eye;
    private Quaternion _view;

    /// <summary>How long a metre is one metre before the camera.</summary>
    private float _metre;

    /// <summary>Where everybody is who fights on either side, from his feet to the top of his head.</summary>
    internal List<Rect> Fighters { get; } = [];

    internal bool IsFighting { get; private set; }

    /// <summary>Also before the hero takes up the fight.</summary>
    internal bool IsSomebodyAttacking { get; private set; }

    internal Rect Screen => Rect.Around(Vector2.Zero, canvas.Size);

    internal void Add(HudPlate plate) => _plates.Add(plate);

    internal void Remove(HudPlate plate) => _plates.Remove(plate);

    internal void Add(WorldSign sign) => _signs.Add(sign);

    internal void Remove(WorldSign sign) => _signs.Remove(sign);

    public void AfterCamerasTick()
    {
        var camera = Runtime.Current.Cameras.Output;
        (_eye, _view) = (camera.Position, camera.Rotation);
        _metre = canvas.Size.Y / (2f * MathF.Tan(camera.FieldOfView * 0.5f * Maths.DegreesToRadians));
        FindFighters();
        _taken.Clear();
        foreach (var plate in _plates)
        {
            if (plate is { IsRunning: true, Area: { } area })
            {
                _taken.Add(area);
            }
        }

        _hero = players.Player is { } hero ? FindBody(hero) : null;
        if (_hero is { } body)
        {
            _taken.Add(body.Inflated(HeroGap));
        }

        _signs.Sort(Compare);
        var hasNewNumber = false;
        for (var i = 0; i < _signs.Count; i++)
        {
            // Only a number appears beside everybody who fights. The signs before it belong over heads.
            if (!hasNewNumber && _signs[i] is { Rank: SignRank.Number, IsPlaced: false })
            {
                hasNewNumber = true;
                _taken.AddRange(Fighters);
            }

            Place(_signs[i]);
        }
    }

    /// <summary>The number of a sign that appears.</summary>
    internal int TakeTurn() => ++_lastTurn;

    internal void Take(Rect area) => _taken.Add(area);

    internal bool IsBehindHero(Vector2 spot) => _hero?.Contains(spot) == true;

    internal bool IsFree(Rect area) => FindObstacle(area) is null;

    /// <summary>How far something has to move to the nearest free place in the picture, if there is one within its reach.</summary>
    /// <param name="reach">The farther it may go one way, the sooner it does.</param>
    /// <param name="before">How far it has moved by now. It rather stays there than changes sides for a few pixels.</param>
    internal Vector2? FindWay(Rect area, Vector2 reach, Vector2 before)
    {
        var room = Screen.Inflated(-Margin);
        var inside = Vector2.Clamp(area.Min, room.Min, room.Max - area.Size) - area.Min;
        area = area.Moved(inside);
        before -= inside;
        _tries.Clear();
        _tries.Enqueue(Vector2.Zero, 0f);
        for (var i = 0; i < MostTries && _tries.TryDequeue(out var way, out _); i++)
        {
            if (FindObstacle(area.Moved(way)) is not { } obstacle)
            {
                return inside + way;
            }

            // Never back to where it came from.
            var (low, high) = (obstacle.Min - area.Max - Slack, obstacle.Max - area.Min + Slack);
            Try(way with { X = low.X }, way.X <= 0f);
            Try(way with { X = high.X }, way.X >= 0f);
            Try(way with { Y = low.Y }, way.Y <= 0f);
            Try(way with { Y = high.Y }, way.Y >= 0f);
        }

        return null;

        void Try(Vector2 next, bool isOnward)
        {
            if (isOnward && MathF.Abs(next.X) <= reach.X && MathF.Abs(next.Y) <= reach.Y && room.Inflated(1f).Contains(area.Moved(next)))
            {
                _tries.Enqueue(next, (next / reach).Length() + Vector2.Distance(next / reach, before / reach));
            }
        }
    }

    /// <summary>Where a place in the world is seen, and how many metres before the camera.</summary>
    internal Vector3 ToPicture(Vector3 place)
    {
        var seen = Vector3.Transform(place - _eye, Quaternion.Conjugate(_view));
        return new Vector3(seen.AsVector2() * MetreAt(seen.Z), seen.Z);
    }

    /// <summary>The place in the world that is seen at a spot, so many metres before the camera.</summary>
    internal Vector3 ToWorld(Vector2 spot, float depth) =>
        _eye + Vector3.Transform(new Vector3(spot / MetreAt(depth), depth), _view);

    /// <summary>How long a metre is that far from the camera.</summary>
    internal float MetreAt(float depth) => _metre / MathF.Max(depth, LeastDepth);

    internal bool Shows(Vector3 seen) => seen.Z > 0f && Screen.Contains(seen.AsVector2());

    internal Vector2 FromPixels(Vector2 pixels) => pixels / canvas.PixelsPerUnit + Screen.Min;

    /// <summary>What an element covers.</summary>
    internal Rect AreaOf(Element element) =>
        Rect.Between(FromPixels(element.ToScreen(element.Rect.Min)), FromPixels(element.ToScreen(element.Rect.Max)));

    private static int Compare(WorldSign one, WorldSign other) =>
        one.Rank != other.Rank ? one.Rank - other.Rank : one.Turn.CompareTo(other.Turn);

    private static void Place(WorldSign sign)
    {
        // One that was destroyed in this frame is still listed.
        if (!sign.IsRunning)
        {
            return;
        }

        try
        {
            sign.TakePlace();
        }
        catch (Exception error)
        {
            Log.Error(sign.ToString(), error);
        }
    }

    private void FindFighters()
    {
        Fighters.Clear();
        IsFighting = IsSomebodyAttacking = false;
        AddFighters(heroSide.Targets);

        // Also the beaten one to whom the last number belongs.
        AddFighters(enemies.AllEnemies);
        if (players.Player is { IsExist: true } hero)
        {
            for (var i = 0; i < enemies.AliveEnemies.Count; i++)
            {
                var enemy = enemies.AliveEnemies[i];
                IsSomebodyAttacking |= enemy.State.Threat > 0f;
                IsFighting |= hero.State.InBattle.Value && UnitUtils.DistanceBetweenCenters(hero, enemy) < FightReach;
            }
        }
    }

    private void AddFighters(IReadOnlyList<IUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
        {
            if (FindBody(units[i]) is { } body)
            {
                Fighters.Add(body);
            }
        }
    }

    /// <summary>Null for whoever is out of the picture.</summary>
    private Rect? FindBody(IUnit unit)
    {
        if (!unit.IsExist || unit.Animator.GetBone(HumanBone.Head) is not { } bone || ToPicture(bone.Position) is var head && !Shows(head))
        {
            return null;
        }

        var (feet, metre) = (ToPicture(unit.Body.Position), MetreAt(head.Z));
        var (aside, top) = (new Vector2(Breadth * metre, 0f), new Vector2(0f, HeadTop * metre));
        return Rect.Between(feet.AsVector2() - aside, head.AsVector2() + aside + top);
    }

    private Rect? FindObstacle(Rect area)
    {
        for (var i = 0; i < _taken.Count; i++)
        {
            if (_taken[i].Overlaps(area))
            {
                return _taken[i];
            }
        }

        return null;
    }
}
