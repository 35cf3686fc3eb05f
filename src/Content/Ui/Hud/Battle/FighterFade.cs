using Skyline.Ai;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Lets the player see through those parts of the HUD behind which somebody fights.</summary>
internal sealed class FighterFade : Component
{
    private const float Seconds = 0.15f;

    private readonly List<(Element Element, ElementGroup Group)> _parts = [];
    private readonly List<Rect> _fighters = [];
    private IPlayerProvider _players = null!;
    private IActiveEnemyProvider _enemies = null!;
    private Canvas? _canvas;

    public float OpacityBefore { get; init; } = 0.3f;

    [Inject]
    public void Construct(IPlayerProvider players, IActiveEnemyProvider enemies) => (_players, _enemies) = (players, enemies);

    public void Add(Element part) => _parts.Add((part, part.Object.Add<ElementGroup>()));

    protected override void OnAfterCameras()
    {
        _canvas ??= Object.GetInParents<Canvas>()!;
        FindFighters(_canvas);
        var step = Runtime.Clock.UnscaledFrameTime / Seconds;
        foreach (var (element, group) in _parts)
        {
            group.Opacity = Maths.MoveTowards(group.Opacity, IsBefore(element, _canvas) ? OpacityBefore : 1f, step);
        }
    }

    private void FindFighters(Canvas canvas)
    {
        _fighters.Clear();
        if (_players.Player is { IsExist: true, State.InBattle.Value: true } hero)
        {
            Add(hero);
            foreach (var enemy in _enemies.AliveEnemies)
            {
                Add(enemy);
            }
        }

        void Add(IUnit unit)
        {
            if (FighterArea.Find(unit, canvas) is { } area)
            {
                _fighters.Add(area.Body);
            }
        }
    }

    private bool IsBefore(Element part, Canvas canvas)
    {
        var area = Rect.Between(part.ToScreen(part.Rect.Min) / canvas.PixelsPerUnit, part.ToScreen(part.Rect.Max) / canvas.PixelsPerUnit);
        foreach (var fighter in _fighters)
        {
            if (fighter.Overlaps(area))
            {
                return true;
            }
        }

        return false;
    }
}
