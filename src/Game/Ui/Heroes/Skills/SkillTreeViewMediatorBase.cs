/*
 * Connects the skill tree's view models to the skill service. Selecting an owner rebuilds the
 * nodes tier by tier and subscribes to cash and skill levels, and each change refreshes all nodes.
 * Selecting a node fills the details and then shows them. A purchase locks the input, waits for
 * the details view to play its animation, and only then calls OnSkillObtained, where derived
 * classes pay and grant. Initialize must run before Enable, because it finds the tree that
 * everything else uses.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Skills;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Shop;
using Skyline.Utilities;
using State = Skyline.Ui.Heroes.Skills.SkillIconViewModel.SkillUpgradeState;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Fills a skill tree for the selected hero or gadget, and carries out the purchase of a skill.</summary>
public abstract class SkillTreeViewMediatorBase(
    ISkillServiceBase skillService, IViewSkillOwnerSelectionProvider ownerSelection, SkillTreeServices services)
    : IViewMediator, INeedInitialize, IDisposable
{
    /// <summary>
    /// Holds the subscriptions for the current owner. It is disposed and filled again on each
    /// change of owner.
    /// </summary>
    private readonly DisposableGroup _disposables = new();
    private SkillTreeViewModel _tree = null!;
    private string _ownerId = "";

    private SkillDetailsViewModel Details => _tree.SkillDetailsViewModel;

    public void Initialize()
    {
        _tree = GetSkillTreeViewModel(services.WindowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true));
        _tree.HideSkillDetails.AddListener(() => MarkSelected(null));
        Details.TryUnlock.AddListener(OnTryObtainSkill);
        Details.UnlockAnimationFinished.AddListener(skillId =>
        {
            services.InputLocker.Unlock();
            OnSkillObtained(new SkillId(skillId));

            // The level changes before the owner has the skill, which is too early for its children.
            RefreshNodes();
        });
    }

    public void Enable()
    {
        ownerSelection.SkillOwnerSelected += OnSkillOwnerSelected;
        OnSkillOwnerSelected(ownerSelection.SelectedSkillOwnerId);
    }

    public void Disable()
    {
        ownerSelection.SkillOwnerSelected -= OnSkillOwnerSelected;
        // Releases the lock that a purchase takes, in case its animation has not reported its end.
        services.InputLocker.Unlock();
        CloseDetails();
        Dispose();
    }

    public void Dispose()
    {
        _disposables.Dispose();
        GC.SuppressFinalize(this);
    }

    protected abstract SkillTreeViewModel GetSkillTreeViewModel(SkillsScreenViewModel screen);

    protected abstract IReadOnlyList<SkillSlot> GetRootSkills(string ownerId);

    /// <summary>Whether the player has this owner.</summary>
    protected abstract bool CheckSkillOwnerId(string ownerId);

    /// <summary>Pays for the skill and grants it.</summary>
    protected abstract void OnSkillObtained(SkillId skillId);

    /// <summary>
    /// CanObtain isn't asked here, so a skill can be CanUpgrade and still be refused on purchase,
    /// which opens the cash shop. This default returns neither Lent nor LentHero.
    /// </summary>
    protected virtual State GetUpgradeState(Skill skill) =>
        skill is { IsObtained: true, HasMaxLevel: true } ? State.MaxLevel
        : skill.CanLevelUp && skillService.HasObtainedParentSkills(skill.Id) ? State.CanUpgrade
        : State.Locked;

    /// <summary>
    /// A selected node stands for open details. Hiding them also clears the selection, through the
    /// listener added in Initialize.
    /// </summary>
    private void CloseDetails()
    {
        if (_tree.Nodes.Any(static node => node.IsSelected.Value))
        {
            _tree.HideSkillDetails.Execute();
        }
    }

    /// <summary>
    /// Walks the skills breadth first until a tier has no children, which requires that no skill
    /// descends from itself. A skill with two parents in one tier is listed once in the next: if A
    /// and B both lead to C, the tiers are [A, B] and [C].
    /// </summary>
    private List<IReadOnlyList<SkillSlot>> GetSkillsTree()
    {
        var tiers = new List<IReadOnlyList<SkillSlot>>();
        for (var tier = GetRootSkills(_ownerId); tier.Count > 0;)
        {
            tiers.Add(tier);
            tier = [.. tier.SelectMany(slot => skillService.GetChildSkills(slot.Skill.Id)).DistinctBy(static slot => slot.Skill.Id)];
        }

        return tiers;
    }

    private IEnumerable<SkillSlot> GetSlots() => GetSkillsTree().SelectMany(static tier => tier);

    private void OnSkillOwnerSelected(string? ownerId)
    {
        // An owner that the player lacks is ignored, and the tree stays as it was.
        if (ownerId is null || !CheckSkillOwnerId(ownerId))
        {
            return;
        }

        // Must come before the nodes are replaced, because it looks for the selection among the
        // old ones.
        CloseDetails();
        _disposables.Dispose();
        _ownerId = ownerId;
        // Emptied while the new nodes are built, so that a refresh set off by their subscriptions
        // returns early instead of pairing old nodes with the new owner's skills.
        _tree.Skills = [];
        _tree.Skills = [.. GetSkillsTree().Select(tier => tier.Select(slot => CreateNode(slot.Skill)).ToArray())];
        services.InventoryService.GetCash().Subscribe(_ => RefreshNodes()).AddTo(_disposables);
        _tree.UpdateSkillTree.Execute(ownerId);
    }

    private SkillViewModel CreateNode(Skill skill)
    {
        // The ids are kept as strings because SkillTreeLayout compares them with the SkillId of
        // the nodes in the next tier.
        var node = new SkillViewModel { ChildrenSkills = [.. skillService.GetChildSkills(skill.Id).Select(slot => $"{slot.Skill.Id}")] };
        node.SkillId.Value = skill.Id;
        node.SkillIconViewModel.Icon.Value = services.AssetDatabase.GetSprite(skill.IconId);
        node.Select.AddListener(OnSkillSelected);
        skill.Level.Subscribe(_ => RefreshNodes()).AddTo(_disposables);
        return node;
    }

    /// <summary>One purchase changes what the whole tree offers.</summary>
    private void RefreshNodes()
    {
        if (_tree.Skills.Count == 0)
        {
            return;
        }

        // Pairs by position, which works because the nodes were created from the same walk over
        // the tiers. A change to the order in GetSkillsTree between the two would give nodes the
        // state of other skills.
        foreach (var (node, slot) in _tree.Nodes.Zip(GetSlots()))
        {
            var skill = slot.Skill;
            node.Level.Value = skill.Level.Value;
            node.IsObtained.Value = skill.IsObtained;
            node.IsUnlocked.Value = slot.IsUnlocked;
            node.IsMaxLevel.Value = skill.HasMaxLevel;
            node.CanUpgradeSkill.Value = skillService.CanObtain(skill.Id);
            node.SkillIconViewModel.SkillState.Value = GetUpgradeState(skill);
        }
    }

    /// <summary>
    /// Null matches no node and so clears the selection.
    /// </summary>
    private void MarkSelected(SkillViewModel? selected)
    {
        foreach (var node in _tree.Nodes)
        {
            node.IsSelected.Value = node == selected;
        }
    }

    private void OnSkillSelected(SkillView view)
    {
        MarkSelected(view.ViewModel);
        var skill = GetSlots().First(slot => slot.Skill.Id == view.SkillId).Skill;
        var assets = services.AssetDatabase;
        Details.SkillId.Value = view.SkillId;

        // The unlock animation changes the view behind this value's back.
        Details.SkillState.SetAndNotify(GetUpgradeState(skill));
        Details.SkillName.Value = skill.LocalizedNameKey;
        Details.SkillDescription.Value = skill.LocalizedDescriptionKey;
        Details.SkillIcon.Value = assets.GetSprite(skill.IconId);
        Details.SkillPreviewImage.Value = assets.FindPreviewImage(skill.PreviewIconId);
        Details.SkillPreviewVideoClip.Value = assets.FindPreviewVideo(skill.VideoClipId);
        // A price without cash counts as 0, which the view shows as free. The notification is
        // forced because the view times double clicks from it, even when two skills cost the same.
        Details.Price.SetAndNotify((skill.LevelUpPrice as ResourcePrice)?.FindResource<Cash>()?.Amount ?? 0);
        Details.SkillView.Value = view;
        Details.ComboViewModels.Value = SkillComboViewModel.GetComboViewModels(skill.ComboSequence, assets);
        // Comes after the details are filled, because the tree view reads SkillView to choose the
        // focus.
        _tree.ShowSkillDetails.Execute();
        _tree.SelectSkillSlot.Execute(view.SkillId);
    }

    private void OnTryObtainSkill(string skillId)
    {
        if (!skillService.CanObtain(new SkillId(skillId)))
        {
            services.PopupProvider.Show<CashShopPopupViewModel>();
            return;
        }

        // The input stays locked until UnlockAnimationFinished or Disable. Nothing has been paid
        // yet: that happens in OnSkillObtained, after the animation.
        services.InputLocker.Lock();
        Details.PlayUnlockAnimation.Execute();
    }
}

/// <summary>What all skill tree mediators depend on.</summary>
public sealed record SkillTreeServices(
    IAssetDatabase AssetDatabase,
    IInventoryService InventoryService,
    IWindowModelsFactory WindowModelsFactory,
    IPopupProvider PopupProvider,
    InputLocker InputLocker);
