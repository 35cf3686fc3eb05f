using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Lets a part of the HUD that nobody needs in a fight show through during one, unless the pointer is free.</summary>
internal sealed class FightFade(ElementGroup group) : Component
{
    private const float OpacityInFight = 0.3f;
    private const float Seconds = 0.4f;

    private IInputFocus _inputFocus = null!;
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IInputFocus inputFocus, IPlayerProvider players) => (_inputFocus, _players) = (inputFocus, players);

    protected override void OnLateFrame()
    {
        var isFighting = _inputFocus.IsCaptured && _players.Player is { IsExist: true, State.InBattle.Value: true };
        group.Opacity = Maths.MoveTowards(group.Opacity, isFighting ? OpacityInFight : 1f, Runtime.Clock.UnscaledFrameTime / Seconds);
    }
}
