using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Presentation.Stands;
using Skyline.Units.Presets;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>Puts a hero on the main stand in the skin that it wears.</summary>
public sealed class UnitStandPresenter(
    IUnitStand unitStand, IUnitsDatabase unitsDatabase, ICharacterProvider characterProvider, IAssetDatabase assetDatabase)
{
    public void Show(CharacterId hero) => unitStand.SetCharacter(
        unitsDatabase.Get(new UnitId(hero)),
        assetDatabase.GetConfigurationAsset<Skin>(characterProvider.Get(hero).CurrentSkin!.SkinAssetId));
}
