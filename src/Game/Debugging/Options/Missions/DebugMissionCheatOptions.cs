/*
 * Keeps a list of enemy rows, each of which owns two options on the debug panel, one for the unit
 * and one for the count. The constructor adds the first row, and the add and remove commands
 * change the list and the panel together, so that both hold the same rows. Creating a mission
 * turns the rows into unit groups and sends them in a signal.
 */
using Skyline.Configuration;
using Skyline.Debugging.Missions;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Debugging;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Starts a fight against chosen enemies in front of the hero.</summary>
[DebugCategory("Debug Mission", 12)]
public sealed class DebugMissionCheatOptions : ICheatOptions
{
    private readonly List<EnemyOptionsData> _rows = [];
    private readonly DebugPanel _panel;
    private readonly SignalBus _signalBus;

    public DebugMissionCheatOptions(DebugPanel panel, SignalBus signalBus)
    {
        _panel = panel;
        _signalBus = signalBus;
        AddEnemyOption();
    }

    /// <summary>
    /// The groups are built from the rows at this moment, so later edits in the panel don't reach a
    /// signal that has already been fired.
    /// </summary>
    [DebugOption("Create Mission")]
    public void CreateDebugMission() => _signalBus.Fire(
        new CreateDebugMissionCheatSignal(
            [.. _rows.Select(static row => new DebugMissionUnitGroup($"{row.EnemyUnitId}", row.EnemyUnitCount))]));

    [DebugOption("Destroy Mission", 1)]
    public void DestroyDebugMission() => _signalBus.Fire(new DestroyDebugMissionCheatSignal());

    [DebugOption("Add Enemy", 2)]
    public void AddEnemyOption()
    {
        var row = new EnemyOptionsData(_rows.Count);
        _rows.Add(row);
        _panel.Add(row.EnemyUnitIdOption);
        _panel.Add(row.EnemyUnitCountOption);
    }

    [DebugOption("Remove Enemy", 3)]
    public void RemoveEnemyOption()
    {
        // The pattern needs at least two rows, so the first one stays and a mission has at least
        // one group.
        if (_rows is [_, .., var last])
        {
            _rows.Remove(last);
            _panel.Remove(last.EnemyUnitIdOption);
            _panel.Remove(last.EnemyUnitCountOption);
        }
    }

    private sealed class EnemyOptionsData
    {
        private static readonly DebugCategory Category = new("Debug Mission Enemies", 13);

        /// <summary>
        /// Row 0 takes positions 0 and 1, row 1 takes 2 and 3, so a count follows its enemy. Only
        /// the last row can be removed, which keeps the positions of a new row free.
        /// </summary>
        public EnemyOptionsData(int index)
        {
            EnemyUnitIdOption = new("Enemy", Category, 2 * index)
            {
                Get = () => EnemyUnitId, Set = id => EnemyUnitId = (CheatOptions.UnitId)id,
            };
            EnemyUnitCountOption = new("Count", Category, 2 * index + 1)
            {
                Get = () => EnemyUnitCount, Set = count => EnemyUnitCount = (int)count, Minimum = 1,
            };
        }

        public CheatOptions.UnitId EnemyUnitId { get; private set; } = CheatOptions.UnitId.City_Baton_Jock;

        public int EnemyUnitCount { get; private set; } = 1;

        public DebugOption EnemyUnitIdOption { get; }

        public DebugOption EnemyUnitCountOption { get; }
    }
}
