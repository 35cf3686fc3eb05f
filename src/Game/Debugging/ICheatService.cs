using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Debugging;

/// <summary>Changes the saved game for the debug panel, without prices or conditions. Skills and skins are the selected hero's.</summary>
public interface ICheatService
{
    void ApplyContent(IContent content);

    void ApplyContent(IEnumerable<IContent> contents);

    void UnlockCharacterSkill(SkillId skillId);

    void LockCharacterSkill(SkillId skillId);

    void UnlockAllCharacterSkills();

    void LockAllCharacterSkills();

    void UnlockCharacterSkin(CharacterSkinId characterSkinId);

    /// <summary>The default skin can't be locked.</summary>
    void LockCharacterSkin(CharacterSkinId characterSkinId);

    void UnlockAllCharacterSkins();

    void LockAllCharacterSkins();
}
