using System.Numerics;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Places the nodes of any tree: tiers are rows, every leaf has a column, and a parent is centred over its children.</summary>
public sealed class SkillTreeLayout
{
    private const float WidestColumn = 230f;
    private const float TallestRow = 200f;

    /// <summary>Less room than this for a node shrinks all nodes.</summary>
    private const float NodeSpace = 140f;

    private readonly IReadOnlyList<IReadOnlyList<SkillViewModel>> _tiers;
    private readonly Dictionary<SkillViewModel, Vector2> _cells = [];
    private readonly Vector2 _pitch;
    private int _columns;

    public SkillTreeLayout(IReadOnlyList<IReadOnlyList<SkillViewModel>> tiers, Vector2 size)
    {
        _tiers = tiers;
        if (tiers.Any(static tier => tier.Count == 0))
        {
            throw new InvalidOperationException("Tier must have at least 1 skill");
        }

        foreach (var root in tiers.Take(1).SelectMany(static tier => tier))
        {
            Place(root, 0);
        }

        _pitch = Vector2.Min(size / new Vector2(Math.Max(_columns, 1), Math.Max(tiers.Count, 1)), new Vector2(WidestColumn, TallestRow));
    }

    public float NodeScale => Math.Min(1f, Math.Min(_pitch.X, _pitch.Y) / NodeSpace);

    /// <summary>Relative to the centre of the tree.</summary>
    public Vector2 GetPosition(SkillViewModel node) =>
        (_cells[node] - new Vector2(_columns - 1, _tiers.Count - 1) / 2f) * _pitch * new Vector2(1f, -1f);

    public IEnumerable<SkillViewModel> GetChildren(SkillViewModel node, int tier) =>
        tier + 1 < _tiers.Count ? _tiers[tier + 1].Where(child => node.ChildrenSkills.Contains(child.SkillId.Value)) : [];

    private float Place(SkillViewModel node, int tier)
    {
        var columns = GetChildren(node, tier).Where(child => !_cells.ContainsKey(child)).Select(child => Place(child, tier + 1)).ToList();
        var column = columns.Count == 0 ? _columns++ : (columns[0] + columns[^1]) / 2f;
        _cells[node] = new Vector2(column, tier);
        return column;
    }
}
