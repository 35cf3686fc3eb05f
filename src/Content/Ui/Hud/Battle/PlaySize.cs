using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Units.Player;
using Skyline.Units.States;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Keeps a part of the HUD small in play, and opens it for the free pointer and while something in it has to be read.</summary>
internal sealed class PlaySize : Component
{
    private const float Seconds = 0.08f;

    private IInputFocus _inputFocus = null!;
    private IPlayerProvider _players = null!;
    private float _openness = -1f;
    private float _age;

    /// <summary>Lays the part out, from 0 for the small one to 1 for the open one.</summary>
    public required Action<float> Arrange { get; init; }

    /// <summary>Seconds of play for which it stays open at first.</summary>
    public float ReadingTime { get; init; }

    public Func<bool> HasNews { get; init; } = static () => false;

    /// <summary>Shows what is only to be read.</summary>
    public static void AddNote(Element element, float readingTime)
    {
        var group = element.Object.Add(new ElementGroup { BlocksInput = false });
        element.Object.Add(new PlaySize { Arrange = openness => group.Opacity = openness, ReadingTime = readingTime });
    }

    [Inject]
    public void Construct(IInputFocus inputFocus, IPlayerProvider players)
    {
        _inputFocus = inputFocus;
        _players = players;
    }

    protected override void OnLateFrame()
    {
        _age += _inputFocus.IsPlaying && _players.Player is { State.Control: UnitControl.Player } ? Runtime.Clock.FrameTime : 0f;
        var goal = _age < ReadingTime || HasNews() || _inputFocus is { IsPlaying: true, IsCaptured: false } ? 1f : 0f;
        if (_openness != goal)
        {
            _openness = _openness < 0f ? goal : Maths.MoveTowards(_openness, goal, Runtime.Clock.UnscaledFrameTime / Seconds);
            Arrange(_openness);
        }
    }
}
