using Skyline.Metagame.Core.Contents;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Contents that wait to be taken.</summary>
public sealed class NotConsumedContentState
{
    public List<ChestDropResult> ChestDropResults { get; set; } = [];
}
