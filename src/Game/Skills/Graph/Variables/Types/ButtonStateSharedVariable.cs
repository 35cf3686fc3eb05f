using Skyline.Presentation.Input;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a button's state.</summary>
public sealed class ButtonStateSharedVariable(ButtonState value = default) : GenericSharedVariable<ButtonState>(value)
{
    public static implicit operator ButtonStateSharedVariable(ButtonState value) => new(value);
}
