using System.Numerics;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>
/// Places the nodes of any tree. Roots without children share a row at the top. Below it tiers are rows, every leaf has a column, and a
/// parent is centred over its children.
/// </summary>
public sealed class SkillTreeLayout
{
    /// <summary>Less room than this for a node shrinks all nodes.</summary>
    private const float NodeSpace = 140f;

    private static readonly Vector2 LargestCell = new(210f, 200f);

    private readonly IReadOnlyList<IReadOnlyList<SkillViewModel>> _tiers;
    private readonly Dictionary<SkillViewModel, Vector2> _cells = [];
    private readonly Vector2 _centre;
    private readonly Vector2 _pitch;
    private int _columns;

    public SkillTreeLayout(IReadOnlyList<IReadOnlyList<SkillViewModel>> tiers, Vector2 size)
    {
        _tiers = tiers;
        if (tiers.Any(static tier => tier.Count == 0))
        {
            throw new InvalidOperationException("Tier must have at least 1 skill");
        }

        var roots = tiers.Take(1).SelectMany(static tier => tier).ToLookup(root => GetChildren(root, 0).Any());
        foreach (var root in roots[true])
        {
            Place(root, 0);
        }

        var singles = roots[false].ToList();
        var (top, bottom) = (singles.Count > 0 ? -1 : 0, _columns > 0 ? tiers.Count - 1 : -1);
        _centre = new Vector2(_columns - 1, top + bottom) / 2f;
        foreach (var (index, single) in singles.Index())
        {
            _cells[single] = new Vector2(_centre.X + index - (singles.Count - 1) / 2f, top);
        }

        var grid = Vector2.Max(new Vector2(Math.Max(_columns, singles.Count), bottom - top + 1), Vector2.One);
        _pitch = Vector2.Min(size / grid, LargestCell);
    }

    public float NodeScale => Math.Min(1f, Math.Min(_pitch.X, _pitch.Y) / NodeSpace);

    /// <summary>Relative to the centre of the tree.</summary>
    public Vector2 GetPosition(SkillViewModel node) => (_cells[node] - _centre) * _pitch * new Vector2(1f, -1f);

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
