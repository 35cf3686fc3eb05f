using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Rewards;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>Shows a new level and its reward; the candidates of a random skill take turns.</summary>
public sealed class DistrictProgressionLevelUpView : ScreenViewBase<DistrictProgressionLevelUpViewModel>
{
    private Coroutine? _carousel;

    public required RewardDisplay Display { get; init; }

    public required Image LevelBadge { get; init; }

    public required Label LevelNumber { get; init; }

    public required Button ClaimButton { get; init; }

    public required Sprite CashSprite { get; init; }

    public required Sprite SkillSprite { get; init; }

    public required IReadOnlyList<DistrictProgressionSkillRewardView> SkillSlots { get; init; }

    /// <summary>Says that only one of the candidates is given.</summary>
    public required SceneObject ChoiceHint { get; init; }

    /// <summary>Real seconds for which each candidate is selected.</summary>
    public required float SkillChangeDuration { get; init; }

    public DistrictProgressionRewardViewType Type
    {
        set
        {
            _carousel?.Stop();
            Display.ShowLayout(value, ViewModel.CashAmount.Value, ViewModel.HeroVideoClips);
            if (value == DistrictProgressionRewardViewType.Cash)
            {
                Display.Icon.Sprite = CashSprite;
            }
            else if (value == DistrictProgressionRewardViewType.Skill)
            {
                Display.Icon.Sprite = SkillSprite;
                SkillClicked(SkillSlots[0]);
            }
        }
    }

    public Sprite? DistrictIcon
    {
        set => Display.DistrictIcon.Sprite = value;
    }

    public Sprite? LevelBg
    {
        set => LevelBadge.Sprite = value;
    }

    public string? LevelText
    {
        set => LevelNumber.Text = value ?? "";
    }

    public string? TitleText
    {
        set => Display.Title.SetKey(value);
    }

    public string? CashTitleText
    {
        set => Display.ShowCashTitle(value);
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

    protected override void OnBind()
    {
        ViewModel.SkillSlots = SkillSlots;
        ClaimButton.Clicked += ViewModel.Close.Execute;
        foreach (var slot in SkillSlots)
        {
            slot.OnClickAction += SkillClicked;
        }
    }

    private void SkillClicked(DistrictProgressionSkillRewardView slot)
    {
        _carousel?.Stop();
        _carousel = StartCoroutine(ChangeSelectedSkill(slot));
    }

    private IEnumerator ChangeSelectedSkill(DistrictProgressionSkillRewardView first)
    {
        // A hidden slot still holds the skill of an earlier reward.
        var shown = SkillSlots.Where(static slot => slot.Object.IsActive).ToList();
        ChoiceHint.IsActive = shown.Count > 1;
        for (var index = shown.IndexOf(first); index >= 0; index = (index + 1) % shown.Count)
        {
            var selected = shown[index];
            shown.ForEach(slot => slot.SetActive(slot == selected));
            ViewModel.VideoClip.SetAndNotify(selected.VideoClip);
            ViewModel.TitleText.SetAndNotify(selected.TitleKey);
            yield return Wait.RealSeconds(SkillChangeDuration);
        }
    }
}
