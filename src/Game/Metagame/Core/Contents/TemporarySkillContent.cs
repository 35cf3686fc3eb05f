/*
 * Holds a skill id and the level to grant it at; two of these match when the skill ids are equal,
 * so level 1 and level 3 of one skill count as the same content.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Grants a skill temporarily.</summary>
public sealed class TemporarySkillContent : IUniqueContent
{
    public TemporarySkillContent(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        SkillId = skillId;
        Level = level;
    }

    public SkillId SkillId { get; private set; }

    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is TemporarySkillContent same && same.SkillId == SkillId;

    public IContent Clone() => new TemporarySkillContent(SkillId, Level);
}
