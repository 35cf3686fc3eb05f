using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Input;

/// <summary>Frees the pointer and takes the keys from the hero while its object is shown over the battle screen.</summary>
public sealed class ModalWindow : Component
{
    private IInputFocus _inputFocus = null!;

    [Inject]
    public void Construct(IInputFocus inputFocus) => _inputFocus = inputFocus;

    protected override void OnEnabled() => _inputFocus.AddModal(this);

    protected override void OnDisabled() => _inputFocus.RemoveModal(this);
}
