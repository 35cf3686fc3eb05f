using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Guidance.Conversations;

/// <summary>Gives the name and the portrait of a line's speaker.</summary>
public interface IConversationInfoProvider
{
    string GetUnitName(UnitType unitType, UnitId? unitId);

    Sprite GetUnitIcon(UnitType unitType, UnitId? unitId, EmotionId? emotion);
}
