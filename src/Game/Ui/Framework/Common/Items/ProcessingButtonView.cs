/*
 * Switches a button between its content and a busy indicator, and forwards clicks to the view
 * model's Click command.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>Shows a button's text or its busy state.</summary>
public sealed class ProcessingButtonView : ComponentViewBase<ProcessingButtonViewModel>
{
    public Button? Button { get; init; }

    public required SceneObject ButtonContentRoot { get; init; }

    public required SceneObject ProcessingRoot { get; init; }

    public bool IsProcessing
    {
        set
        {
            ProcessingRoot.IsActive = value;
            ButtonContentRoot.IsActive = !value;
        }
    }

    protected override void OnBind()
    {
        ViewModel.ViewTransform.Value = Object.Get<Element>();
        // The button is optional; without one the view still shows the busy state but forwards no
        // clicks.
        if (Button is not null)
        {
            Button.Clicked += ViewModel.Click.Execute;
        }
    }

    /// <summary>
    /// Resets only the two roots; the view model's IsProcessing isn't written.
    /// </summary>
    protected override void OnDisabled() => IsProcessing = false;
}
