using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Json;

/// <summary>The JSON form of <see cref="InAppPurchaseId"/>.</summary>
public sealed class InAppPurchaseIdConverter() : TextIdConverter<InAppPurchaseId>(text => new(text));

/// <summary>The JSON form of <see cref="InAppProductId"/>.</summary>
public sealed class InAppProductIdConverter() : TextIdConverter<InAppProductId>(text => new(text));

/// <summary>The JSON form of <see cref="ContentPackId"/>.</summary>
public sealed class ContentPackIdConverter() : TextIdConverter<ContentPackId>(text => new(text));

/// <summary>The JSON form of <see cref="ChestId"/>.</summary>
public sealed class ChestIdConverter() : TextIdConverter<ChestId>(text => new(text));

/// <summary>The JSON form of <see cref="OfferId"/>.</summary>
public sealed class OfferIdConverter() : TextIdConverter<OfferId>(text => new(text));

/// <summary>The JSON form of <see cref="CharacterId"/>.</summary>
public sealed class CharacterIdConverter() : TextIdConverter<CharacterId>(text => new(text));

/// <summary>The JSON form of <see cref="SkillId"/>.</summary>
public sealed class SkillIdConverter() : TextIdConverter<SkillId>(text => new(text));

/// <summary>The JSON form of <see cref="UnitId"/>.</summary>
public sealed class UnitIdConverter() : TextIdConverter<UnitId>(text => new(text));

/// <summary>The JSON form of <see cref="SpriteAssetId"/>.</summary>
public sealed class SpriteAssetIdConverter() : TextIdConverter<SpriteAssetId>(text => new(text));

/// <summary>The JSON form of <see cref="VideoClipAssetId"/>.</summary>
public sealed class VideoClipAssetIdConverter() : TextIdConverter<VideoClipAssetId>(text => new(text));

/// <summary>The JSON form of <see cref="GameObjectAssetId"/>.</summary>
public sealed class GameObjectAssetIdConverter() : TextIdConverter<GameObjectAssetId>(text => new(text));

/// <summary>The JSON form of <see cref="ConfigurationAssetId"/>.</summary>
public sealed class ConfigurationAssetIdConverter() : TextIdConverter<ConfigurationAssetId>(text => new(text));

/// <summary>The JSON form of <see cref="CharacterSkinId"/>.</summary>
public sealed class CharacterSkinIdConverter() : TextIdConverter<CharacterSkinId>(text => new(text));

/// <summary>The JSON form of <see cref="InterstitialPlacementName"/>.</summary>
public sealed class InterstitialPlacementNameConverter() : TextIdConverter<InterstitialPlacementName>(text => new(text));

/// <summary>The JSON form of <see cref="GadgetId"/>.</summary>
public sealed class GadgetIdConverter() : TextIdConverter<GadgetId>(text => new(text));

/// <summary>The JSON form of <see cref="GadgetFamilyId"/>.</summary>
public sealed class GadgetFamilyIdConverter() : TextIdConverter<GadgetFamilyId>(text => new(text));

/// <summary>The JSON form of <see cref="TutorialEventId"/>.</summary>
public sealed class TutorialEventIdConverter() : TextIdConverter<TutorialEventId>(text => new(text));

/// <summary>The JSON form of <see cref="LocalizationId"/>.</summary>
public sealed class LocalizationIdConverter() : TextIdConverter<LocalizationId>(text => new(text));

/// <summary>The JSON form of <see cref="EquipmentId"/>.</summary>
public sealed class EquipmentIdConverter() : TextIdConverter<EquipmentId>(text => new(text));

/// <summary>The JSON form of <see cref="ProgressionCounterId"/>.</summary>
public sealed class ProgressionCounterIdConverter() : TextIdConverter<ProgressionCounterId>(text => new(text));

/// <summary>The JSON form of <see cref="DistrictId"/>.</summary>
public sealed class DistrictIdConverter() : TextIdConverter<DistrictId>(text => new(text));

/// <summary>The JSON form of <see cref="SideMissionChainId"/>.</summary>
public sealed class SideMissionChainIdConverter() : TextIdConverter<SideMissionChainId>(text => new(text));

/// <summary>The JSON form of <see cref="SceneId"/>.</summary>
public sealed class SceneIdConverter() : TextIdConverter<SceneId>(text => new(text));
