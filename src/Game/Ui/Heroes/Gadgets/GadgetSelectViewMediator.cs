using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Preview;
using Skyline.Ui.Heroes.Skills;
using Skyline.Utilities;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>Lists the selected hero's gadgets by family, and equips, unequips and upgrades the selected one.</summary>
public sealed class GadgetSelectViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IViewGadgetSelectionProvider gadgetSelection,
    IViewCharacterSelectionProvider characterSelection,
    IGadgetProvider gadgetProvider,
    ICharacterProvider characterProvider,
    IGadgetService gadgetService,
    IAssetDatabase assetDatabase,
    IGadgetSkillConfiguration skillConfiguration) : IViewMediator, INeedInitialize
{
    private GadgetSelectViewModel _viewModel = null!;
    private PreviewCharacterViewModel _previewCharacterViewModel = null!;
    private Character _character = null!;

    private List<GadgetFamilySelectViewModel> Rows => _viewModel.GadgetFamilySelectViewModel;

    private GadgetDetailsViewModel Details => _viewModel.GadgetDetailsViewModel;

    private SkillTreeViewModel Tree => _viewModel.GadgetUpgradeViewModel.SkillTreeViewModel;

    public void Initialize()
    {
        var screen = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true);
        _viewModel = screen.GadgetSelectViewModel;
        _previewCharacterViewModel = screen.PreviewCharacterViewModel;
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        Details.Equip.AddListener(EquipGadget);
        Details.Unequip.AddListener(UnequipGadget);
        Details.Upgrade.AddListener(UpgradeGadget);
        Tree.HideSkillDetails.AddListener(OnSkillTreeClosed);
    }

    public void Enable()
    {
        gadgetSelection.GadgetSelected += OnViewGadgetSelected;
        characterSelection.CharacterSelected += OnViewCharacterSelected;
        OnViewCharacterSelected(characterSelection.SelectedCharacterId);
    }

    public void Disable()
    {
        gadgetSelection.GadgetSelected -= OnViewGadgetSelected;
        characterSelection.CharacterSelected -= OnViewCharacterSelected;
    }

    private void OnViewCharacterSelected(CharacterId characterId)
    {
        _character = characterProvider.Get(characterId);
        foreach (var row in Rows)
        {
            Array.ForEach([.. row.Gadgets], button => row.Gadgets.Remove(button));
        }

        RefreshGadgetsViews();
        gadgetSelection.SelectGadget(_character.GadgetSet.EquippedGadgets is [var first, ..] ? first.Id : null);
    }

    private void RefreshGadgetsViews()
    {
        foreach (var row in Rows)
        {
            foreach (var gadget in _character.GadgetSet.GetGadgetsByFamily(new GadgetFamilyId(row.GadgetFamilyId)))
            {
                var button = FindButton(row, gadget.Id) ?? AddButton(row, gadget);
                SetGadgetUpgradeProgress(gadget, button.UpgradeProgress);
            }

            TryToggleEmptyGadgetSlot(row);
        }
    }

    private void TryToggleEmptyGadgetSlot(GadgetFamilySelectViewModel row)
    {
        var equipped = _character.GadgetSet.EquippedGadgets.FirstOrDefault(gadget => gadget.FamilyId == row.GadgetFamilyId);
        var emptySlot = FindButton(row, null);
        if (equipped is null && emptySlot is null && row.Gadgets.Any())
        {
            AddButton(row, null);
        }
        else if (equipped is not null && emptySlot is not null)
        {
            row.Gadgets.Remove(emptySlot);
        }

        row.TrySetAsFirstGadget.Execute(equipped?.Id);
    }

    private static GadgetSelectButtonViewModel? FindButton(GadgetFamilySelectViewModel row, string? gadgetId) =>
        row.Gadgets.FirstOrDefault(button => button.GadgetId.Value == gadgetId);

    private GadgetSelectButtonViewModel AddButton(GadgetFamilySelectViewModel row, Gadget? gadget)
    {
        var button = new GadgetSelectButtonViewModel();
        button.GadgetId.Value = gadget?.Id;
        button.GadgetFamily.Value = row.GadgetFamilyId;
        button.Icon.Value = gadget is null ? null : assetDatabase.GetSprite(new SpriteAssetId(gadget.Id));
        button.Select.AddListener((_, _) => Choose(gadget));
        row.Gadgets.Add(button);
        return button;
    }

    private void Choose(Gadget? gadget)
    {
        gadgetSelection.SelectGadget(gadget?.Id);
        if (gadget is not null)
        {
            Details.TakeFocus.Execute();
        }
    }

    private void SetGadgetUpgradeProgress(Gadget gadget, DotProgressViewModel progress)
    {
        progress.MaxValue.Value = skillConfiguration.GetAllSkills(gadget.Id).Count - gadget.DefaultSkills.Count;
        progress.CurrentValue.Value = gadget.Skills.Count - gadget.DefaultSkills.Count;
    }

    private void OnViewGadgetSelected(GadgetId? gadgetId)
    {
        foreach (var button in Rows.SelectMany(static row => row.Gadgets))
        {
            button.IsSelected.Value = button.GadgetId.Value == gadgetId;
        }

        if (gadgetId is null)
        {
            Details.MakeInvisible.Execute();
            return;
        }

        var gadget = gadgetProvider.Find(gadgetId)!;
        var skill = gadget.FirstDefaultSkill!;
        Details.MakeVisible.Execute();
        Details.GadgetId = gadgetId;
        Details.SkillName.Value = skill.LocalizedNameKey;
        Details.SkillDescription.Value = skill.LocalizedDescriptionKey;
        Details.SkillIcon.Value = assetDatabase.GetSprite(skill.IconId);
        Details.SkillPreviewImage.Value = assetDatabase.FindPreviewImage(skill.PreviewIconId);
        Details.SkillPreviewVideoClip.Value = assetDatabase.FindPreviewVideo(skill.VideoClipId);
        Details.ComboViewModels.Value = SkillComboViewModel.GetComboViewModels(skill.ComboSequence, assetDatabase);
        SetGadgetUpgradeProgress(gadget, Details.UpgradeProgress);
        Details.IsGadgetEquip.Value = _character.GadgetSet.IsGadgetEquipped(gadgetId);
    }

    private void Refresh()
    {
        RefreshGadgetsViews();
        OnViewGadgetSelected(gadgetSelection.SelectedGadgetId);
    }

    private void EquipGadget(string gadgetId)
    {
        gadgetService.ForceEquipGadget(new GadgetId(gadgetId));
        Refresh();
        Analytics.GadgetEquipped(_character.Id, gadgetId);
    }

    private void UnequipGadget(string gadgetId)
    {
        gadgetService.UnequipGadget(new GadgetId(gadgetId));
        Refresh();
    }

    private void UpgradeGadget(string gadgetId)
    {
        var next = Tree.Nodes.FirstOrDefault(static node => node.CanUpgradeSkill.Value)
            ?? Tree.Nodes.FirstOrDefault(static node => !node.IsObtained.Value)
            ?? Tree.Nodes.FirstOrDefault();
        if (next is null)
        {
            return;
        }

        _previewCharacterViewModel.MakeCharacterVisible.Execute(false);
        next.Select.Execute(next.View.Value!);
        Analytics.GadgetUpgradeScreenOpened(_character.Id, gadgetId);
    }

    private void OnSkillTreeClosed()
    {
        _previewCharacterViewModel.MakeCharacterVisible.Execute(true);
        Refresh();
    }
}
