using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>A part of the HUD that has to be read: while it shows, signs leave it free, and the room from it to the top or bottom edge.</summary>
/// <param name="fringe">How far its keys and texts reach out of it towards the screen's middle.</param>
/// <param name="isForFights">Whether its own place is kept during a whole fight, and only then.</param>
public sealed class HudPlate(float fringe = 0f, bool isForFights = false) : Component
{
    private HudSpace _space = null!;
    private Element _element = null!;

    internal Rect? Area
    {
        get
        {
            if (_element is not { Canvas: not null, Opacity: > 0.1f } || (isForFights && !_space.IsFighting && !_space.IsSomebodyAttacking))
            {
                return null;
            }

            var (area, screen, reach) = (_space.AreaOf(_element), _space.Screen, new Vector2(0f, fringe));
            if (isForFights)
            {
                return area;
            }

            return area.Center.Y < 0f
                ? Rect.Between(area.Min with { Y = screen.Y }, area.Max + reach)
                : Rect.Between(area.Min - reach, area.Max with { Y = screen.Top });
        }
    }

    [Inject]
    public void Construct(HudSpace space) => _space = space;

    protected override void OnCreated() => _element = Object.Require<Element>();

    protected override void OnEnabled() => _space.Add(this);

    protected override void OnDisabled() => _space.Remove(this);
}
