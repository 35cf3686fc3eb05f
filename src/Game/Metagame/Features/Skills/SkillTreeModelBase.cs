using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;
using Skyline.Utilities.Graphs;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Skill trees: a skill can be obtained once the player has all skills above it for good.</summary>
/// <remarks>
/// A tree is built once for each owner and kept for its shape alone. Whether a skill is obtained is always asked of the owner,
/// who may also lose one that was on loan.
/// </remarks>
public abstract class SkillTreeModelBase<TOwner>(ISkillConfigurationBase skillConfigurationBase, IEqualityComparer<TOwner> comparer)
    where TOwner : SkillOwner
{
    private readonly ISkillConfigurationBase _skillConfiguration = AssertUtils.Required(skillConfigurationBase);
    private readonly Dictionary<TOwner, DAGraph<Skill>> _trees = new(comparer);

    public virtual IReadOnlyList<Skill> GetAllSkills(TOwner skillOwner)
    {
        AssertUtils.NotNull(skillOwner, nameof(skillOwner));
        return [.. GetAllSkillIds(skillOwner).Select(skillOwner.FindOrCreateNotObtainedSkill)];
    }

    /// <summary>The skills whose prerequisites are met, obtained or not.</summary>
    public virtual IReadOnlyList<Skill> GetUnlockedSkills(TOwner skillOwner)
    {
        var tree = TreeOf(skillOwner);
        return [.. GetAllSkills(skillOwner).Where(skill => IsWayOpen(skillOwner, tree, skill))];
    }

    public virtual bool CanObtainSkill(TOwner skillOwner, SkillId skillId)
    {
        var tree = TreeOf(skillOwner);
        var skill = skillOwner.FindOrCreateNotObtainedSkill(skillId);
        return !skill.IsObtained && AreAllAboveOwned(skillOwner, tree, skill);
    }

    public virtual IReadOnlyList<SkillSlot> GetChildSkills(TOwner skillOwner, SkillId skillId)
    {
        var tree = TreeOf(skillOwner);
        var skill = skillOwner.FindOrCreateNotObtainedSkill(skillId);
        return [.. tree.GetOutgoingNodes(skill).Select(child => SlotOf(skillOwner, child, IsWayOpen(skillOwner, tree, child)))];
    }

    protected abstract IReadOnlyList<SkillId> GetAllSkillIds(TOwner skillOwner);

    protected IReadOnlyList<SkillSlot> GetRootSkills(TOwner skillOwner, bool isUnlocked) =>
        [.. TreeOf(skillOwner).GetRootNodes().Select(root => SlotOf(skillOwner, root, isUnlocked))];

    private static SkillSlot SlotOf(TOwner skillOwner, Skill skill, bool isUnlocked) =>
        new(skillOwner.FindOrCreateNotObtainedSkill(skill.Id), isUnlocked);

    private static bool IsWayOpen(TOwner skillOwner, DAGraph<Skill> tree, Skill skill) =>
        tree.GetIncomingNodes(skill).All(parent => skillOwner.OwnsSkill(parent.Id));

    private static bool AreAllAboveOwned(TOwner skillOwner, DAGraph<Skill> tree, Skill skill) =>
        tree.GetIncomingNodes(skill).All(parent => skillOwner.OwnsSkill(parent.Id) && AreAllAboveOwned(skillOwner, tree, parent));

    private DAGraph<Skill> TreeOf(TOwner skillOwner)
    {
        AssertUtils.NotNull(skillOwner, nameof(skillOwner));

        if (!_trees.TryGetValue(skillOwner, out var tree))
        {
            tree = BuildSkillTree(skillOwner);
            _trees.Add(skillOwner, tree);
        }

        return tree;
    }

    private DAGraph<Skill> BuildSkillTree(TOwner skillOwner)
    {
        var tree = new DAGraph<Skill>();
        foreach (var skillId in GetAllSkillIds(skillOwner))
        {
            tree.AddNode(
                skillOwner.FindOrCreateNotObtainedSkill(skillId),
                _skillConfiguration.GetChildSkills(skillId).Select(skillOwner.FindOrCreateNotObtainedSkill));
        }

        return tree;
    }
}
