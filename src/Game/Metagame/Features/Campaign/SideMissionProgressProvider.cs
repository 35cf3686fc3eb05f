/*
 * Wraps the saved side mission state and the mission configuration in a SideMissionProgress, built
 * anew from the storage on each call.
 */
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="ISideMissionProgressProvider"/>
public sealed class SideMissionProgressProvider(
    IGameStateStorage gameStateStorage, ISideMissionMetaConfiguration sideMissionMetaConfiguration) : ISideMissionProgressProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ISideMissionMetaConfiguration _sideMissionMetaConfiguration = AssertUtils.Required(sideMissionMetaConfiguration);

    /// <summary>
    /// A wrapper kept across a change of saved game would still hold the old state.
    /// </summary>
    public SideMissionProgress Get() => new(_gameStateStorage.Get().SideMissionProgress, _sideMissionMetaConfiguration);
}
