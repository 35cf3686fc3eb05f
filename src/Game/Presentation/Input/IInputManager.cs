using System.Numerics;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Presentation.Input;

/// <summary>The player's stick and buttons, whatever device they come from.</summary>
public interface IInputManager
{
    InputStates States { get; }

    /// <summary>The stick: x to the right, y forward.</summary>
    IReactiveProperty<Vector2> Input { get; }

    bool IsKeyboard { get; }

    void ReleaseButtons();

    void Press(string action);

    void Release(string action);

    void SetActive(bool state);
}
