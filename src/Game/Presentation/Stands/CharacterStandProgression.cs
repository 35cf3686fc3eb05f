/*
 * Shows a unit on a stand whose camera stays off until SetActive(true); a null preset leaves the
 * model that is already there.
 */
using Skyline.Units.Presets;
using Skyline.Utilities;

namespace Skyline.Presentation.Stands;

/// <inheritdoc cref="ICharacterStandProgression"/>
public sealed class CharacterStandProgression : StandBase, ICharacterStandProgression, INeedInitialize
{
    public void Initialize() => SetActive(false);

    public void SetCharacter(UnitPreset? unitPreset, Skin skin)
    {
        if (unitPreset is not null)
        {
            PlaceModel(unitPreset, skin);
        }
    }
}
