using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;
using Skyline.Utilities.Graphs;

namespace Skyline.Metagame.Features.Skills;

/// <summary>A skill of a hero or a gadget; at level 0 one that is yet to be obtained.</summary>
public sealed class Skill(SkillState state, ISkillConfigurationBase skillConfigurationBase)
    : IHasState<SkillState>, DirectedGraph<Skill>.INode
{
    private readonly ISkillConfigurationBase _configuration = AssertUtils.Required(skillConfigurationBase);

    public SkillState State { get; } = AssertUtils.Required(state);

    public SkillId Id => State.Id;

    public IReadOnlyReactiveProperty<int> Level => State.Level;

    public bool IsObtained => Level.Value > 0;

    public int MaxLevel => _configuration.GetMaxLevel(Id);

    public bool HasMaxLevel => Level.Value >= MaxLevel;

    public bool CanLevelUp => !HasMaxLevel;

    /// <summary>What the next level costs: of a skill at level 0, the skill itself.</summary>
    public IPrice LevelUpPrice => HasMaxLevel ? ResourcePrice.Zero : _configuration.GetLevelUpPrice(Id, Level.Value);

    public string LocalizedNameKey => _configuration.GetLocalizedNameKey(Id);

    public string LocalizedDescriptionKey => _configuration.GetLocalizedDescriptionKey(Id);

    public SpriteAssetId IconId => _configuration.GetIconId(Id);

    public SpriteAssetId PreviewIconId => _configuration.GetPreviewIconId(Id);

    public VideoClipAssetId? VideoClipId => _configuration.GetVideoClipId(Id);

    public IReadOnlyList<SkillComboItemData> ComboSequence => _configuration.GetComboSequence(Id);

    public void LevelUp()
    {
        if (!CanLevelUp)
        {
            throw new InvalidOperationException("The skill can't level up now");
        }

        State.Level.Value++;
    }

    bool DirectedGraph<Skill>.INode.Equals(Skill x) => x.Id == Id;

    /// <summary>Raises the level to at least the given one.</summary>
    internal void RaiseTo(int level) => State.Level.Value = Math.Max(State.Level.Value, level);
}
