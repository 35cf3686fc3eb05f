using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.Kit;

/// <summary>Plays a dialog's opening animation and gives its first control the focus whenever it is shown.</summary>
public sealed class DialogOpener : Component
{
    public required UiAnimator Animator { get; init; }

    public Control? FirstFocus { get; set; }

    protected override void OnEnabled()
    {
        Animator.Play();
        FirstFocus?.Focus();
    }
}
