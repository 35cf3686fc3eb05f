using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;

namespace Skyline.Ui.Hud.Respawn;

/// <summary>Offers the ways to go on after a hero has fallen.</summary>
public sealed class RespawnView : PopupViewBase<RespawnViewModel>
{
    public required Button RespawnButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required IReadOnlyList<Button> RetryButtons { get; init; }

    public required IReadOnlyList<RespawnOptionContainer> Options { get; init; }

    public required UiAnimator ShowAnimation { get; init; }

    public RespawnButtonOption RespawnOptionType
    {
        set
        {
            foreach (var element in Options.SelectMany(static container => container.ActiveElements))
            {
                element.IsActive = false;
            }

            foreach (var element in Options.LastOrDefault(container => container.Option == value)?.ActiveElements ?? [])
            {
                element.IsActive = true;
            }
        }
    }

    public override void Show(Action? completeAction)
    {
        WatchAdProcessingButton.Object.IsActive = ViewModel.Respawn.HasListeners;
        base.Show(completeAction);
        ShowAnimation.Play();
        RetryButtons.FirstOrDefault(static button => button.IsRunning)?.Focus();
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        RespawnButton.Clicked += ViewModel.Respawn.Execute;
        foreach (var button in RetryButtons)
        {
            button.Clicked += ViewModel.Retry.Execute;
        }
    }

    /// <summary>The objects that are shown for one option.</summary>
    public sealed record RespawnOptionContainer(RespawnButtonOption Option, IReadOnlyList<SceneObject> ActiveElements);
}
