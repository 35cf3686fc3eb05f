using System.Globalization;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>A skin's icon over what it takes to have it. The whole cell is the button.</summary>
public sealed class SkinCellView : ComponentViewBase<SkinCellViewModel>
{
    private TweenSequence? _tipSequence;

    public required Button Button { get; init; }

    public required SceneObject ActiveBorder { get; init; }

    public required Image SkinIcon { get; init; }

    /// <summary>What is shown for each type of cell.</summary>
    public required IReadOnlyDictionary<CharacterSkinCellType, SceneObject> Offers { get; init; }

    public required Label MoneyText { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public required Label GoalLabel { get; init; }

    public required Image GoalImage { get; init; }

    public required ElementGroup Tip { get; init; }

    public required FadeAnimationConfig FadeAnimationConfig { get; init; }

    public required LocalizedCanvasTextController TipLabel { get; init; }

    public required Color LockedTint { get; init; }

    public string SkinId { get; set; } = "";

    public bool IsSelected
    {
        set => ActiveBorder.IsActive = value;
    }

    public Sprite? Icon
    {
        set => SkinIcon.Sprite = value ?? SkinIcon.Sprite;
    }

    public string CashPrice
    {
        set => MoneyText.Text = value;
    }

    public string GoalText
    {
        set => GoalLabel.Text = value;
    }

    public Sprite? GoalIcon
    {
        set => GoalImage.Sprite = value;
    }

    public string? GoalTextKey
    {
        set => GoalLabel.Text = TipLabel.Database!.GetFrase(value)?.Value ?? GoalLabel.Text;
    }

    public string? TipText
    {
        set
        {
            TipLabel.Parameter = ViewModel.GoalCount.ToString(CultureInfo.InvariantCulture);
            TipLabel.SetKey(value);
        }
    }

    public CharacterSkinCellType CellType
    {
        set
        {
            SkinIcon.Color = value == CharacterSkinCellType.Goal ? LockedTint : Color.White;
            foreach (var (type, offer) in Offers)
            {
                offer.IsActive = type == value;
            }
        }
    }

    protected override void OnBind()
    {
        ViewModel.SceneObject.Value = Object;
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        Button.Clicked += CellClick;
    }

    protected override void OnDisabled()
    {
        _tipSequence?.Kill();
        Tip.Opacity = 0f;
    }

    private void CellClick()
    {
        if (ViewModel.CellType.Value != CharacterSkinCellType.Goal)
        {
            ViewModel.TryGetSkin.Execute(ViewModel);
            return;
        }

        ViewModel.GoalTipClick.Execute(SkinId);
        if (_tipSequence is not { IsPlaying: true })
        {
            _tipSequence = TweenPresets.StartFade(Tip, FadeAnimationConfig);
        }
    }
}
