using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Flight;
using Skyline.Utilities.Screens;

namespace Skyline.Ui.Hud.LootBoxes;

/// <summary>Shows the open button, then counts the reward up above the hero.</summary>
public sealed class LootBoxPopupView : PopupViewBase<LootBoxPopupViewModel>
{
    private const float FollowRate = 5f;

    private bool _cashFollowPlayer;

    public required OpenBoxInputView OpenLootBoxButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required IncomeView Cash { get; init; }

    /// <summary>Carries the counter.</summary>
    public required Element CashRoot { get; init; }

    /// <summary>From the head to the counter, in canvas units.</summary>
    public Vector3 HeadOffset { get; init; }

    public void ShowOpenBoxButton(OpenBoxButtonState state) => OpenLootBoxButton.Show(state);

    public void OpenBox(int cash)
    {
        _cashFollowPlayer = true;
        if (IsRunning)
        {
            FollowHead(share: 1f);
            Cash.IsVisible = true;
            Cash.PlayCashAnimation(cash, onComplete: null, moveResource: null);
        }
    }

    public override void Show(Action? completeAction)
    {
        base.Show(completeAction);
        if (_cashFollowPlayer)
        {
            Cash.IsVisible = true;
            Cash.PlayAnimationAfterHide();
        }
    }

    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        Cash.IsVisible = false;
    }

    protected override void OnBind()
    {
        ViewModel.CashSpawnAnchor.Value = CashRoot;
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        OpenLootBoxButton.Button.Clicked += ViewModel.OnOpenBoxButtonClick.Execute;
        Cash.IsVisible = false;
        Cash.PlayCollectEffect += () =>
        {
            _cashFollowPlayer = false;
            ViewModel.PlayCollectEffect.Execute();
        };
    }

    protected override void OnAfterCameras()
    {
        if (_cashFollowPlayer)
        {
            FollowHead(MathF.Min(Runtime.Clock.FrameTime * FollowRate, 1f));
        }
    }

    private void FollowHead(float share)
    {
        if (ViewModel.PlayerHeadPosition.Value is { IsAlive: true } head && CashRoot.Canvas is { } canvas)
        {
            var target = UiUtility.WorldToUISpace(canvas, head.Position, Runtime.Cameras.Output) + HeadOffset * canvas.PixelsPerUnit;
            CashRoot.Object.Position = Vector3.Lerp(CashRoot.Object.Position, target, share);
        }
    }
}
