using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Info;

/// <summary>One step of the input combo that is shown for a skill.</summary>
public sealed class SkillComboItemData(SkillComboItemData.ComboType type, SpriteAssetId iconId, int count, bool useCounter)
{
    /// <summary>How the button is pressed.</summary>
    public enum ComboType
    {
        Tap = 0,
        Hold = 1,
    }

    public ComboType Type { get; private set; } = type;

    public SpriteAssetId IconId { get; private set; } = iconId;

    public int Count { get; private set; } = count;

    /// <summary>Whether the count is shown.</summary>
    public bool UseCounter { get; private set; } = useCounter;
}
