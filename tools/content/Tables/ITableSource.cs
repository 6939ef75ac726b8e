namespace Lanterns.Content.Tables;

/// <summary>
/// Makes data files from the sources in "content". Every class that implements this is found; there is no list.
/// </summary>
public interface ITableSource
{
    IEnumerable<Document> Documents(Larder larder);
}
