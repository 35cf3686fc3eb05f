/*
 * Declares on the given bus the signal types for the tutorial, skills, gadgets, heroes, skins,
 * metrics and districts, one call for each type. Nothing is subscribed or fired here, so a new
 * signal type gets its own line in DeclareSignals.
 */
using Skyline.Engine.Signals;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;

namespace Skyline.App.Signals;

/// <summary>The catalogue of all signals of the game's bus.</summary>
public static class SignalsBindingUtility
{
    public static void DeclareSignals(SignalBus signals)
    {
        // The one declaration that passes mustBeHeard; the others leave that parameter at its
        // default.
        signals.Declare<TutorialForceUpdateSignal>(mustBeHeard: true);

        signals.Declare<CharacterSkillObtainedSignal>();
        signals.Declare<GadgetSkillObtainedSignal>();
        signals.Declare<GadgetObtainedSignal>();
        signals.Declare<GadgetEquippedSignal>();
        signals.Declare<GadgetUnequippedSignal>();
        signals.Declare<CharacterObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();
        signals.Declare<CharacterSkinObtainedSignal>();
        signals.Declare<CharacterSkinSelectedSignal>();

        signals.Declare<GameMetricSignal>();
        signals.Declare<PlayerDistrictChangedSignal>();
    }
}
