using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>
/// Lets the ring on the zip point show through in a fight, and while it lies on the hero, a marker, or something that has to be read.
/// </summary>
internal sealed class ReticleFade(Element reticle, ElementGroup group, MarkerRoom room) : Component
{
    private const float Radius = 36f;
    private const float HeroRadius = 50f;
    private const float LeastOpacity = 0.35f;
    private const float Seconds = 0.15f;

    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override void OnAfterCameras()
    {
        if (reticle.Canvas is not { Size: var screen })
        {
            return;
        }

        var camera = Runtime.Cameras.Output;
        var isOnHero = camera.Subject is { } hero
            && Vector2.Distance(reticle.AnchoredPosition, camera.WorldToViewport(hero).AsVector2() * screen) < Radius + HeroRadius;
        var isFighting = _players.Player is { IsExist: true, State.InBattle.Value: true };
        var goal = isFighting || isOnHero || room.IsTaken(reticle.AnchoredPosition - screen / 2f, Radius, screen) ? LeastOpacity : 1f;
        group.Opacity = Maths.MoveTowards(group.Opacity, goal, Runtime.Clock.UnscaledFrameTime / Seconds);
    }
}
