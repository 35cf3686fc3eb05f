using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>The player collected the reward of a progression that unlocks a skin.</summary>
public sealed record CharacterSkinProgressionRewardCollectedMetric(CharacterSkinId CharacterSkinId) : IGameMetric;
