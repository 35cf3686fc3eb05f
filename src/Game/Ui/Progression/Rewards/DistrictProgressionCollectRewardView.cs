using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Shows a collected reward and the ways on: equip it, take the next one, or leave.</summary>
public sealed class DistrictProgressionCollectRewardView : PopupViewBase<DistrictProgressionCollectRewardViewModel>
{
    public required RewardDisplay Display { get; init; }

    /// <summary>Plays for each reward.</summary>
    public required UiAnimator Reveal { get; init; }

    /// <summary>They show whose reward it is: one beside its preview, one in place of that.</summary>
    public required IReadOnlyList<Image> Portraits { get; init; }

    public required Image SkillIcon { get; init; }

    public required LocalizedCanvasTextController Description { get; init; }

    public required SceneObject CombosParent { get; init; }

    public required Button ExitButton { get; init; }

    public required Button EquipButton { get; init; }

    public required LocalizedCanvasTextController EquipButtonTitle { get; init; }

    public required IReadOnlyDictionary<DistrictProgressionRewardViewType, LocalizedFrase> EquipFrases { get; init; }

    public required Button NextButton { get; init; }

    public required SceneObject NextButtonAdsIcon { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public DistrictProgressionRewardViewType Type
    {
        set
        {
            Display.ShowLayout(value, ViewModel.CashAmount.Value, ViewModel.HeroVideoClips);
            Description.Object.IsActive = false;
            EquipButtonTitle.SetKey(EquipFrases.GetValueOrDefault(value)?.FraseKey);
            if (IsRunning)
            {
                Reveal.Play();
                NextButton.Focus();
            }
        }
    }

    public bool IsNextRewardAds
    {
        set => NextButtonAdsIcon.IsActive = ExitButton.Object.IsActive = value;
    }

    public Sprite? DistrictIcon
    {
        set => Display.DistrictIcon.Sprite = value;
    }

    public Sprite? TitleImage
    {
        set
        {
            foreach (var portrait in Portraits)
            {
                portrait.Sprite = value;
            }
        }
    }

    public string? TitleText
    {
        set => Display.Title.SetKey(value);
    }

    public string? CashTitleText
    {
        set => Display.ShowCashTitle(value);
    }

    public Sprite? SkillSprite
    {
        set => SkillIcon.Sprite = value;
    }

    public Sprite? IconImage
    {
        set => Display.Icon.Sprite = value;
    }

    public ITemplate? VideoClip
    {
        set => Display.Video.Play(value);
    }

    public Sprite? SkinImage
    {
        set => SkinPicture.Show(Display.SkinIcon, value);
    }

    public string? SkillDescription
    {
        set
        {
            Description.Object.IsActive = !string.IsNullOrEmpty(value);
            Description.SetKey(value);
        }
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        Disposables.Add(ViewModel.ComboViewModels.Subscribe(ShowCombo));
        EquipButton.Clicked += ViewModel.Equip.Execute;
        NextButton.Clicked += ViewModel.TryGet.Execute;
        ExitButton.Clicked += ViewModel.Close.Execute;
    }

    private void ShowCombo(IReadOnlyList<SkillComboViewModel>? steps) => SkillComboView.ShowCombo(steps, CombosParent, ComponentFactory);
}
