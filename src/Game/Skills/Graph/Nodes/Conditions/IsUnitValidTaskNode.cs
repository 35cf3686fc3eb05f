/*
 * Offers the target as the only candidate to the search config's scanner and answers true if the
 * scanner returns it. The scanner is kept between asks for as long as the config stays the same.
 */
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True when a target search's volume finds the target.</summary>
public sealed class IsUnitValidTaskNode : ConditionTaskNode
{
    /// <summary>
    /// The three parts belong together and are replaced together; Search tells which config the
    /// scanner was built from.
    /// </summary>
    private (SearchUnitConfig Search, IVolumeScanner Scanner, IUnit[] Candidates) _cache;

    public required UnitSharedVariable Unit { get; init; }

    public required UnitSharedVariable Target { get; init; }

    public required SearchUnitConfigSharedVariable SearchConfig { get; init; }

    protected override bool ConditionResult
    {
        get
        {
            // Past this check the config is not null, so the first ask differs from the empty
            // cache and fills it.
            if (Unit.Existing is not { } unit || Target.Existing is not { } target || SearchConfig.Value is not { } search)
            {
                return false;
            }

            // A wait asks in every frame, and a scanner builds its volume.
            if (_cache.Search != search)
            {
                _cache = (search, search.GetScanner(Context.Launcher.ConfigProvider.Get<TargetsSearchConfig>()!), new IUnit[1]);
            }

            // Written at every ask, because the target can change while the config does not.
            _cache.Candidates[0] = target;
            return _cache.Scanner.GetTargets(unit, _cache.Candidates).Count > 0;
        }
    }
}
