using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while an input action is in a state.</summary>
public sealed class CheckButtonState(string inputName, ButtonState buttonState) : TutorialCondition
{
    private InputActionState _action = null!;

    [Inject]
    public void Construct(IInputManager input) => _action = input.States.GetActionState(inputName);

    protected override bool Check() => _action.State == buttonState;
}
