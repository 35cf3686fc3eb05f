using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Metrics;

/// <summary>The player opened a loot box of the city.</summary>
public sealed record OpenLootBoxMetric(LootBoxType LootBoxType, DistrictId DistrictId) : IDistrictGameMetric;
