using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Lets the player see through those parts of the HUD behind which somebody fights.</summary>
internal sealed class FighterFade : Component
{
    private const float Seconds = 0.15f;

    private readonly List<(Element Element, ElementGroup Group)> _parts = [];
    private HudSpace _space = null!;

    public float OpacityBefore { get; init; } = 0.3f;

    [Inject]
    public void Construct(HudSpace space) => _space = space;

    public void Add(Element part) => _parts.Add((part, part.Object.Add<ElementGroup>()));

    protected override void OnAfterCameras()
    {
        var step = Runtime.Clock.UnscaledFrameTime / Seconds;
        foreach (var (element, group) in _parts)
        {
            var isBefore = _space.IsFighting && IsBefore(_space.AreaOf(element));
            group.Opacity = Maths.MoveTowards(group.Opacity, isBefore ? OpacityBefore : 1f, step);
        }
    }

    private bool IsBefore(Rect part)
    {
        foreach (var fighter in _space.Fighters)
        {
            if (fighter.Overlaps(part))
            {
                return true;
            }
        }

        return false;
    }
}
